import dayjs from 'dayjs';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AccountActionButton } from '../confirmation/AccountActionButton';
import { useAccountForm } from '../confirmation/accountForm';
import { AccountSettingsPanel, AccountSettingsPeriod } from '../confirmation/AccountSettingsPanel';
import { breakRequest } from './breakRequest';

const TEXTS = 'vm_common:account.timeout.';

export function TimeoutScreen() {
  const { t } = useRazoruzuTranslation();
  const { getFormattedDate } = useDateFormats();
  const form = useAccountForm();

  return (
    <AccountSettingsPanel
      label={`${TEXTS}timeoutLabel`}
      description={`${TEXTS}timeoutValue`}
      warning={`${TEXTS}warning`}
      testID="timeout-main"
    >
      <AccountSettingsPeriod label={t(`${TEXTS}periodLabel`)} value={t(`${TEXTS}periodValue`)} />
      <AccountSettingsPeriod
        label={t(`${TEXTS}timeoutTime`)}
        value={getFormattedDate(
          dayjs().add(1, 'day'),
          DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM_V2,
          true,
        )}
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
      />
    </AccountSettingsPanel>
  );
}
