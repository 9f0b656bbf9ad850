import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { FormTextField } from '@/ui/form';
import { AccountActionButton } from '../confirmation/AccountActionButton';
import { useAccountForm } from '../confirmation/accountForm';
import { AccountSettingsPanel, AccountSettingsPeriod } from '../confirmation/AccountSettingsPanel';
import { OtherOptionsButton } from './OtherOptions';

const TEXTS = 'vm_common:account.closeAccount.';

export function CloseAccountScreen() {
  const { t } = useRazoruzuTranslation();
  const form = useAccountForm();

  return (
    <AccountSettingsPanel
      label={`${TEXTS}closeAccountLabel`}
      description={`${TEXTS}closeAccountValue`}
      warning={`${TEXTS}warning`}
      testID="close-account-main"
    >
      <AccountSettingsPeriod label={t(`${TEXTS}periodLabel`)} value={t(`${TEXTS}periodValue`)} />
      <OtherOptionsButton />
      <Box testID="close-account-reason-container">
        <FormTextField
          multiline
          control={form.control}
          name="reason"
          label={`${TEXTS}reason`}
          placeholder={`${TEXTS}reasonValue`}
          autoCapitalize="sentences"
          containerStyle={{ height: 80, alignItems: 'stretch' }}
          testID="close-account-reason-text-field"
        />
      </Box>
      <AccountActionButton
        form={form}
        mutationKey="accountSettingsCloseAccount"
        toRequest={({ password, reason = '' }) => ({
          method: 'post',
          url: '/customer/account/close-account',
          data: { password, closeAccountReason: reason },
        })}
        title={t(`${TEXTS}closeAccountButtonLabel`)}
        dialogTitle={t(`${TEXTS}dialog.title`)}
        dialogText={t(`${TEXTS}dialog.content`)}
      />
    </AccountSettingsPanel>
  );
}
