import { tokenSelector, useAuthStore } from '../auth';
import { UserApiClient, X_ODDS_SESSION } from './client';

const getToken = () => tokenSelector(useAuthStore.getState());

/**
 * Ties what moves money to the customer who began it. Somebody else can be signed in before it has
 * ended: they must neither pay for it nor hear of it.
 */
export function openSession() {
  const token = getToken();
  const options = { headers: { [X_ODDS_SESSION]: token } };
  return {
    client: {
      get: (path: string) => UserApiClient.get<unknown>(path, options),
      post: (path: string, body?: object) => UserApiClient.post<unknown>(path, body, options),
    },
    isCurrent: () => getToken() === token,
  };
}

export type SessionClient = ReturnType<typeof openSession>['client'];
