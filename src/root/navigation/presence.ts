import { isSignedInSelector, isSignedOutSelector, useAuthStore } from '@/app/auth';

export const useIsVisitor = () => !useAuthStore(isSignedInSelector);

/**
 * False for the one turn that a sign-out takes, which closes a screen and drops its state. It keeps
 * no visitor out: `ProtectedRoute` does that.
 */
export const useIsNotSigningOut = () => !useAuthStore(isSignedOutSelector);
