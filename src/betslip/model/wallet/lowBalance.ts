/*
 * Finds the one balance that would pay and compares it with the stake; balances are not added
 * together.
 */
import { SMALLEST_STAKE_PLN } from '@/session/balance';
import type { betSlipLowBalanceSelector } from './selectors';

type Bill = ReturnType<typeof betSlipLowBalanceSelector>;

interface Balances {
  balance: number;
  bonusBalance: number;
  freebetBalance: number;
}

/** Whether the wallet that would pay holds less than the total stake. */
export const isLowBalance = (bill: Bill, balances: Balances) =>
  payingBalance(bill, balances) < bill.totalStake;

function payingBalance(bill: Bill, { balance, bonusBalance, freebetBalance }: Balances) {
  // A free bet of 0 falls through to the wallets below.
  if (bill.isFreeBet && freebetBalance !== 0) return freebetBalance;
  if (bill.isBonus) return bonusBalance;
  // Money under the smallest stake leaves the payment to the bonus, unless the bet takes money
  // only.
  return bill.isMoneyOnly || balance >= SMALLEST_STAKE_PLN ? balance : bonusBalance;
}
