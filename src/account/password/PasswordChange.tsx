/*
 * Shows a text button that opens the password form in a modal. It keeps no state of its own: each
 * press creates a new modal element, and the form and its request live in there.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { passwordChangeTestProps } from '@/app/testIds';
import { openModal } from '@/kit/modals';
import { Button } from '@/ui/button';
import { PasswordChangeModal } from './PasswordChangeModal';

export function PasswordChange() {
  const { t } = useRazoruzuTranslation();
  return (
    <Button
      size="big"
      variant="text"
      title={t('vm_common:account.myAccount.changePasswordButtonLabel')}
      onPress={() => openModal('ChangePasswordModal', <PasswordChangeModal />)}
      buttonStyle={{ alignSelf: 'flex-end', paddingHorizontal: 0, marginVertical: -8 }}
      testID={passwordChangeTestProps.changePassword}
    />
  );
}
