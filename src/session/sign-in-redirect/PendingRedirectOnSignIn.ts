import { useEffect, useEffectEvent } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useUnifiedRouter } from '@/app/router';

/** After a sign-in, goes where the visitor had wanted to go. */
export function PendingRedirectOnSignIn() {
  const follow = useEffectEvent(useUnifiedRouter());

  useEffect(
    () =>
      useAuthStore.subscribe((session, previous) => {
        if (isSignedInSelector(previous) || !isSignedInSelector(session)) return;
        // Signing in empties the field, so the target is usually found in the state before.
        const target = session.pendingRedirect ?? previous.pendingRedirect;
        if (!target) return;
        session.clearPendingRedirect();
        follow(target);
      }),
    [],
  );
  return null;
}
