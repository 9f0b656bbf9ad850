import { isSignedInSelector, tokenSelector, useAuthStore } from '../auth';
import { UserApiClient, X_ODDS_SESSION } from './client';

/** Nothing was sent. */
export class SignedOutError extends Error {}

/**
 * Binds a bet or a payment to the customer who began it. After a sign-out no further request is
 * sent, so the next customer neither pays for it nor learns of it.
 */
export function openSession() {
  const token = tokenSelector(useAuthStore.getState());
  const options = { headers: { [X_ODDS_SESSION]: token } };

  // The status counts, not the token alone: after a sign-out the store keeps the token for one more
  // turn.
  function isCurrent() {
    const session = useAuthStore.getState();
    return isSignedInSelector(session) && session.token === token;
  }
  async function send<Answer>(request: () => Promise<Answer>) {
    if (!isCurrent()) throw new SignedOutError('The customer has signed out');
    return request();
  }
  return {
    client: {
      get: (path: string) => send(() => UserApiClient.get<unknown>(path, options)),
      post: (path: string, body?: object) =>
        send(() => UserApiClient.post<unknown>(path, body, options)),
    },
    isCurrent,
  };
}

export type SessionClient = ReturnType<typeof openSession>['client'];
