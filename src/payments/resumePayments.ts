import { endMoneyRequest, resumeMoneyRequests } from '@/app/money';
import { DEPOSIT } from './deposit/process/depositView';
import { resumeDeposit } from './deposit/process/followDeposit';
import { showStatus } from './status/showStatus';
import { outcomeOf, WITHDRAWAL } from './withdrawal/withdrawalView';

/**
 * Goes on with the payments whose end the customer has not seen: Android often ends the app while
 * they confirm a payment in the bank's. Returns the function that stops it.
 */
export const resumePayments = () =>
  resumeMoneyRequests((key, memo) => {
    if (key === WITHDRAWAL.key)
      endMoneyRequest(key, outcomeOf(memo), { memo, tell: () => showStatus(WITHDRAWAL) });
    else if (key.startsWith(DEPOSIT.key)) resumeDeposit(key, memo);
    else return false;
    return true;
  });
