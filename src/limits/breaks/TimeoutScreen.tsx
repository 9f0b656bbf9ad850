import { useRazoruzuTranslation } from '@/app/i18n';
import { AccountActionButton } from '../confirmation/AccountActionButton';
import { useAccountForm } from '../confirmation/accountForm';
import { AccountSettingsPanel, AccountSettingsPeriod } from '../confirmation/AccountSettingsPanel';
import { BreakEnd } from './BreakEnd';
import { breakRequest } from './breakRequest';

const TEXTS = 'vm_common:account.timeout.';

export function TimeoutScreen() {
  const { t } = useRazoruzuTranslation();
  const form = useAccountForm();
  const end = { label: t(`${TEXTS}timeoutTime`), length: 24, unit: 'hour' } as const;

  return (
    <AccountSettingsPanel
      label={`${TEXTS}timeoutLabel`}
      description={`${TEXTS}timeoutValue`}
      warning={`${TEXTS}warning`}
      testID="timeout-main"
    >
      <AccountSettingsPeriod label={t(`${TEXTS}periodLabel`)} value={t(`${TEXTS}periodValue`)} />
      <BreakEnd
        {...end}
        testID="timeout-available-date"
        labelTestID="timeout-date-title"
        valueTestID="timeout-date-text"
      />
      <AccountActionButton
        form={form}
        mutationKey="accountSettingsTimeout"
        toRequest={(values) => breakRequest({ value: 24, timeUnit: 'HOURS' }, values)}
        title={t(`${TEXTS}timeoutButtonLabel`)}
        dialogTitle={t(`${TEXTS}dialog.title`)}
        dialogText={t(`${TEXTS}dialog.password`)}
        dialogDetails={<BreakEnd {...end} />}
      />
    </AccountSettingsPanel>
  );
}
