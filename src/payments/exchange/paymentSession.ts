import { UserApiClient, X_ODDS_SESSION } from '@/app/account';
import { tokenSelector, useAuthStore } from '@/app/auth';
import type { PaymentClient } from './exchange';

const getToken = () => tokenSelector(useAuthStore.getState());

/**
 * Ties a payment to the customer who began it. Somebody else can be signed in before it has ended:
 * they must neither pay for it nor hear of it.
 */
export function openPaymentSession() {
  const token = getToken();
  const options = { headers: { [X_ODDS_SESSION]: token } };
  const client: PaymentClient = {
    get: (path) => UserApiClient.get(path, options),
    post: (path, body) => UserApiClient.post(path, body, options),
  };
  return { client, isCurrent: () => getToken() === token };
}
