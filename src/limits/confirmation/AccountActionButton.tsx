import type { ReactNode } from 'react';
import { UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOwnModals } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { Button } from '@/ui/button';
import type { AccountForm, AccountFormValues } from './accountForm';
import { AccountPasswordModal } from './AccountPasswordModal';
import { openRedirectModal } from './RedirectModal';

const VERIFICATION_ERROR = 'vm_common:account.accountSettings.verificationError';

interface AccountActionButtonProps {
  form: AccountForm;
  mutationKey: string;
  toRequest: (values: AccountFormValues) => { method: 'post' | 'put'; url: string; data: unknown };
  /** Finished texts. */
  title: string;
  dialogTitle: string;
  dialogText: string;
  /** What the question tells besides. */
  dialogDetails?: ReactNode;
}

/** Asks for the password, sends the request, and signs out once the server has agreed. */
export function AccountActionButton({
  form,
  mutationKey,
  toRequest,
  title,
  dialogTitle,
  dialogText,
  dialogDetails,
}: AccountActionButtonProps) {
  const { t } = useRazoruzuTranslation();
  const openModal = useOwnModals();
  const { mutateAsync } = useUserMutation({
    mutationKey: [mutationKey],
    errorCodes: () => ({ default: VERIFICATION_ERROR }),
    mutationFn: async (values: AccountFormValues) =>
      (await UserApiClient.request<unknown>(toRequest(values))).data,
    onSuccess(isAccepted) {
      if (isAccepted) openRedirectModal();
      else showToast.error(t(VERIFICATION_ERROR));
    },
  });

  return (
    <Button
      size="big"
      variant="danger"
      title={title}
      onPress={() =>
        openModal(
          'verify-password',
          <AccountPasswordModal
            form={form}
            title={dialogTitle}
            description={dialogText}
            details={dialogDetails}
            btnTitle={title}
            onPress={form.handleSubmit((values) => mutateAsync(values))}
          />,
        )
      }
      testID="account-settings-main-button"
    />
  );
}
