/*
 * Shows the running totals of the bet slip as a column of label and value rows. Each figure is
 * read ready-made from the slip's store through a selector, so only its text format is decided
 * here. The balance comes from a store of its own and is printed as money only for a signed-in
 * user.
 */
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { CURRENCY, formatOdds, getCurrencyFormat } from '@/app/format';
import {
  betSlipCounterSelector,
  betSlipTabSelector,
  betSlipTotalSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { Box } from '@/kit/ui';
import { balanceSelector, BalanceType, useBalanceStore } from '@/session/balance';
import { Fact } from './Fact';

const money = (amount: number) => `${getCurrencyFormat(amount)} ${CURRENCY.PLN}`;

export function BenchTotals() {
  const count = useBetSlipStore(betSlipCounterSelector);
  const type = useBetSlipStore(betSlipTabSelector);
  const total = useBetSlipStore(betSlipTotalSelector);
  const isSignedIn = useAuthStore(isSignedInSelector);
  // Read even when signed out, because hooks must run in the same order on each render; the choice
  // is made in the row below.
  const balance = useBalanceStore(balanceSelector(BalanceType.MAIN));

  return (
    <Box className="gap-1">
      <Fact label="Events" testID="slip-count" value={count} />
      <Fact label="Type" testID="slip-type" value={type} />
      <Fact label="Total odds" testID="slip-total-odds" value={formatOdds(total.maxTotalPrice)} />
      <Fact label="Total stake" testID="slip-total-stake" value={money(total.totalStake)} />
      <Fact label="To win" testID="slip-return" value={money(total.maxPotentialReturnAfterTax)} />
      <Fact
        label="Balance"
        testID="slip-balance"
        value={isSignedIn ? money(balance) : 'signed out'}
      />
    </Box>
  );
}
