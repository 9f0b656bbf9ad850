import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { translate } from '@/app/i18n';
import { AUTH_ROUTES } from '@/app/routes';
import { useModalsStore } from '@/kit/modals';
import { showToast } from '@/kit/toasts';

/** Tells that a break has begun or the account is closed, and then signs out. */
export const LEAVING_MODAL = 'CloseAccountVerifyModal';

/** The server has ended the session. The customer's screens close, so they must be told why. */
export function endSession() {
  if (!isSignedInSelector(useAuthStore.getState())) return;
  // Whoever has just begun a break or closed the account reads that first. Its countdown signs out.
  if (useModalsStore.getState().modals.some(({ key }) => key === LEAVING_MODAL)) return;
  useAuthStore.getState().signOut();
  const signIn = {
    text: 'vm_core:core.sessionEndedLink',
    href: AUTH_ROUTES.LOGIN.path,
    hideOnPress: true,
  };
  showToast.info(translate('vm_core:core.sessionEnded'), { links: { 0: signIn } });
}
