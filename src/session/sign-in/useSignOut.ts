import { UserApiClient, useUserMutation } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { useOneAtATime } from '@/kit/hooks';

/** Ends the session on the server and only then here, so that none stays open unnoticed. */
export function useSignOut() {
  const { mutateAsync, isPending } = useUserMutation({
    mutationKey: ['signOut'],
    async mutationFn() {
      await UserApiClient.delete('/customer/session/logout');
      useAuthStore.getState().signOut();
    },
  });
  // A second request would find no session, and report a failure after the success.
  return { signOut: useOneAtATime(() => mutateAsync()), isPending };
}
