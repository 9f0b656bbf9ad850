import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';

/**
 * A visitor who leaves the sign-in screens without signing in is no longer taken to the screen that
 * required it.
 */
export function useClearPendingRedirectOnAbandon(): void {
  useEffect(
    () => () => {
      const session = useAuthStore.getState();
      if (!isSignedInSelector(session)) session.clearPendingRedirect();
    },
    [],
  );
}
