import { tokenSelector, useAuthStore } from '../auth';
import { UserApiClient } from './client';

let isAsking = false;

/**
 * Asks the account platform whether the session is still valid, when something else makes that
 * doubtful. If it is not, the account client ends it here.
 */
export async function checkSession(): Promise<void> {
  if (isAsking || !tokenSelector(useAuthStore.getState())) return;
  isAsking = true;
  // Any other failure says nothing about the session.
  await UserApiClient.get('/notification/count').catch(() => undefined);
  isAsking = false;
}
