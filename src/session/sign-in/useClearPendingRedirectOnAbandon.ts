import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';

/** Who leaves the sign-in screens without signing in no longer wants the screen that sent them. */
export function useClearPendingRedirectOnAbandon(): void {
  useEffect(
    () => () => {
      const session = useAuthStore.getState();
      if (!isSignedInSelector(session)) session.clearPendingRedirect();
    },
    [],
  );
}
