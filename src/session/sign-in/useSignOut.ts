import { HttpError, UserApiClient, useUserMutation } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useOneAtATime } from '@/kit/hooks';

const SESSION_INVALID = '421';

/**
 * Ends the session on the server and only then here, so that none stays open unnoticed. With
 * `mustEnd` it ends here even if the server cannot be told.
 */
export function useSignOut({ mustEnd = false } = {}) {
  const { mutateAsync, isPending } = useUserMutation({
    mutationKey: ['signOut'],
    async mutationFn() {
      try {
        await UserApiClient.delete('/customer/session/logout');
        useAuthStore.getState().signOut();
      } catch (error) {
        if (mustEnd) return useAuthStore.getState().signOut();
        // The server has ended it already, and the client has signed out on hearing that.
        if (!(error instanceof HttpError && error.code === SESSION_INVALID)) throw error;
      }
    },
  });
  // A second request would find no session, and report a failure after the success.
  return { signOut: useOneAtATime(() => mutateAsync()), isPending };
}
