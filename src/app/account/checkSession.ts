import { tokenSelector, useAuthStore } from '../auth';
import { UserApiClient } from './client';

let isAsking = false;

/**
 * Lets the account platform say whether the session still counts, when something else makes it
 * doubtful. If it does not, the client ends it here on hearing that.
 */
export async function checkSession(): Promise<void> {
  if (isAsking || !tokenSelector(useAuthStore.getState())) return;
  isAsking = true;
  // Any other failure says nothing about the session.
  await UserApiClient.get('/notification/count').catch(() => undefined);
  isAsking = false;
}
