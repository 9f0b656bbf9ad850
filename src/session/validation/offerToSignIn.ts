import { AUTH_ROUTES } from '@/app/routes';
import { showToast } from '@/kit/toasts';

/** For somebody who registers with what an account already has. The text has places for two links. */
export function offerToSignIn(text: string): void {
  showToast.error(text, {
    links: {
      0: {
        text: 'vm_common:registrationForm.snackbarFieldTaken.login',
        href: AUTH_ROUTES.LOGIN.path,
        hideOnPress: true,
      },
      1: {
        text: 'vm_common:registrationForm.snackbarFieldTaken.recoverYourPassword',
        href: AUTH_ROUTES.FORGOT_PASSWORD.path,
        hideOnPress: true,
      },
    },
  });
}
