import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { getUnknownMoneyRequests } from '@/app/money';
import { betOfCashoutRequest } from '../requests';
import { followCashout } from './followCashout';
import { showPaid } from './showPaid';

/**
 * Goes on, at the launch and after each sign-in, with the cash-outs whose end the customer has not
 * seen. Gives its own undo.
 */
export function resumeCashouts() {
  return useAuthStore.subscribe(
    isSignedInSelector,
    (isSignedIn) => {
      for (const { key } of isSignedIn ? getUnknownMoneyRequests() : []) {
        const myBetId = betOfCashoutRequest(key);
        if (myBetId) followCashout(myBetId, showPaid);
      }
    },
    { fireImmediately: true },
  );
}
