import { UserApiClient, useUserMutation } from '@/app/account';
import { useAuthStore } from '@/app/auth';

/** Ends the session on the server and only then here, so that none stays open unnoticed. */
export function useSignOut() {
  return useUserMutation({
    mutationKey: ['signOut'],
    async mutationFn() {
      await UserApiClient.delete('/customer/session/logout');
      useAuthStore.getState().signOut();
    },
  });
}
