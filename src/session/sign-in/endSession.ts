import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { AUTH_ROUTES } from '@/app/routes';
import { showToast } from '@/kit/toasts';

/** The server has ended the session. The customer's screens close, so they must be told why. */
export function endSession() {
  if (!isSignedInSelector(useAuthStore.getState())) return;
  useAuthStore.getState().signOut();
  const signIn = {
    text: 'vm_core:core.sessionEndedLink',
    href: AUTH_ROUTES.LOGIN.path,
    hideOnPress: true,
  };
  showToast.info(translate('vm_core:core.sessionEnded'), { links: { 0: signIn } });
}
