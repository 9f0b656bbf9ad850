import { translate } from '@/app/i18n';
import { openModal } from '@/kit/modals';

const TEXTS = 'vm_common:registrationForm.mayBeReady.';

/** For somebody whose registration got no answer: only a sign-in can tell whether it went through. */
export function offerSignIn(onSignIn: () => void): void {
  openModal('registration-may-be-ready', {
    header: translate(`${TEXTS}title`),
    content: translate(`${TEXTS}content`),
    actionButtons: [
      { children: translate(`${TEXTS}signIn`), size: 'big', onPress: onSignIn },
      { children: translate(`${TEXTS}back`), size: 'big', variant: 'outline' },
    ],
  });
}
