import { resumeMoneyRequests } from '@/app/money';
import { betOfCashoutRequest } from '../requestKeys';
import { followCashout } from './followCashout';
import { showPaid } from './showPaid';

/**
 * Finds out about the cash-outs whose end the customer has not seen. Returns the function that
 * stops it.
 */
export const resumeCashouts = () =>
  resumeMoneyRequests((key) => {
    const myBetId = betOfCashoutRequest(key);
    if (!myBetId) return false;
    followCashout(myBetId, showPaid);
    return true;
  });
