import { useEffect, useEffectEvent, useState } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { translate, useRazoruzuTranslation } from '@/app/i18n';
import { openModal, useCloseModal } from '@/kit/modals';
import { Text } from '@/kit/ui';
import { countFromNow, useSecondsUntil } from '@/kit/useSecondsUntil';
import { LEAVING_MODAL, useSignOut } from '@/session';

const COUNTDOWN_SECONDS = 10;

/** The account is blocked or closed by now: the customer reads that, and is signed out. */
export function openRedirectModal() {
  openModal(LEAVING_MODAL, {
    isClosable: false,
    header: translate('vm_common:account.closeAccount.dialog.confirmationTitle'),
    content: <RedirectModalContent />,
  });
}

function RedirectModalContent() {
  const { t } = useRazoruzuTranslation();
  // Whoever has asked for a break must not play on because a request failed.
  const { signOut } = useSignOut({ mustEnd: true });
  // This modal and the password's go with the session. Until then they keep the app covered.
  const [findEnd] = useState(() => countFromNow(COUNTDOWN_SECONDS));
  const counter = useSecondsUntil(findEnd);
  const close = useCloseModal();
  const end = useEffectEvent(() => {
    if (isSignedInSelector(useAuthStore.getState())) signOut();
    // After a break in the line the end of the session can be heard before the answer that opens this.
    else close();
  });
  useEffect(() => {
    if (counter === 0) end();
  }, [counter]);

  return (
    <Text className="leading-5" testID="redirect-modal-content">
      {t('vm_common:account.closeAccount.dialog.confirmationContent', { counter })}
    </Text>
  );
}
