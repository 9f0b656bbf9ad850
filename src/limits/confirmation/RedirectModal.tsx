import { useEffect, useEffectEvent, useState } from 'react';
import { translate, useRazoruzuTranslation } from '@/app/i18n';
import { openModal, removeModal } from '@/kit/modals';
import { Text } from '@/kit/ui';
import { useSignOut } from '@/session';
import { VERIFY_PASSWORD_KEY } from './AccountPasswordModal';

const REDIRECT_KEY = 'CloseAccountVerifyModal';
const COUNTDOWN_S = 10;

/** The account is blocked or closed by now: the customer reads that, and is signed out. */
export function openRedirectModal() {
  openModal(REDIRECT_KEY, {
    isClosable: false,
    header: translate('vm_common:account.closeAccount.dialog.confirmationTitle'),
    content: <RedirectModalContent />,
  });
}

function RedirectModalContent() {
  const { t } = useRazoruzuTranslation();
  const { signOut } = useSignOut();
  const [secondsLeft, setSecondsLeft] = useState(COUNTDOWN_S);

  const leave = useEffectEvent(() => {
    // By key: another modal may have come on top, and none of these may outlive the session.
    removeModal(REDIRECT_KEY);
    removeModal(VERIFY_PASSWORD_KEY);
    signOut();
  });

  useEffect(() => {
    if (secondsLeft === 0) {
      leave();
      return undefined;
    }
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return (
    <Text className="leading-5" testID="redirect-modal-content">
      {t('vm_common:account.closeAccount.dialog.confirmationContent', { counter: secondsLeft })}
    </Text>
  );
}
