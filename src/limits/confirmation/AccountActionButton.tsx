import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { UserApiClient, useUserMutation } from '@/app/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOwnModals } from '@/kit/modals';
import { showToast } from '@/kit/toasts';
import { Button } from '@/ui/button';
import type { AccountForm, AccountFormValues } from './accountForm';
import { AccountPasswordModal } from './AccountPasswordModal';
import { openRedirectModal } from './RedirectModal';

const VERIFICATION_ERROR = 'vm_common:account.accountSettings.verificationError';

interface AccountRequest {
  method: 'post' | 'put';
  url: string;
  data: unknown;
}

interface AccountActionButtonProps {
  form: AccountForm;
  mutationKey: string;
  /** Sends what the texts beside it say, which the question keeps. */
  toRequest: (values: AccountFormValues) => AccountRequest;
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
    mutationFn: async (request: AccountRequest) =>
      (await UserApiClient.request<unknown>(request)).data,
    onSuccess(isAccepted) {
      if (isAccepted) openRedirectModal();
      else showToast.error(t(VERIFICATION_ERROR));
    },
  });

  const openQuestion = useEffectEvent(() =>
    openModal(
      'verify-password',
      <AccountPasswordModal
        form={form}
        title={dialogTitle}
        description={dialogText}
        details={dialogDetails}
        btnTitle={title}
        onPress={form.handleSubmit((values) => mutateAsync(toRequest(values)))}
      />,
    ),
  );
  // Only once the press has rendered: a choice that came with it in one go is in the texts by then.
  const [presses, setPresses] = useState(0);
  useEffect(() => {
    if (presses > 0) openQuestion();
  }, [presses]);

  return (
    <Button
      size="big"
      variant="danger"
      title={title}
      onPress={() => setPresses((count) => count + 1)}
      testID="account-settings-main-button"
    />
  );
}
