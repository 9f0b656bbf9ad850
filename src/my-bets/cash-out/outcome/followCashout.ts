import { z } from 'zod';
import { endMoneyRequest, getMoneyRequest, type Outcome } from '@/app/money';
import { keepTrying } from '@/kit/keepTrying';
import { getPaidCashout } from '../../model/figures';
import type { MyBetSlip } from '../../model/schemas';
import { isOpenBet } from '../../model/status';
import { getMyBet, useMyBetsStore } from '../../model/store';
import { BetStatus } from '../../model/vocabulary';
import { fetchSharedMyBet } from '../../shared-preview/fetchSharedMyBet';
import { cashoutRequestOf } from '../requestKeys';
import { endPaidBet, type ShowPaid, tellUnpaid } from './endCashout';
import { afterPaidSheets } from './paidSheets';

const Memo = z.object({ sentAt: z.number() }).catch({ sentAt: 0 });

/** A request that has not ended its bet by then never arrived. */
const LOST_AFTER_MS = 60_000;

/** The amount of a cash-out may come after its status. */
const hasClearEnd = (slip: MyBetSlip) =>
  !isOpenBet(slip) &&
  (slip.settlement?.status !== BetStatus.Totally_Cashed_Out || getPaidCashout(slip) !== null);

/**
 * Finds out what became of a cash-out without an answer: from the socket while the list is seen, and
 * from the bet's public page. Meanwhile the customer may also press again, which ends this.
 */
export function followCashout(myBetId: string, showPaid: ShowPaid) {
  const request = cashoutRequestOf(myBetId);
  const isSettled = () => getMoneyRequest(request).status !== 'unknown';

  function end(outcome: Outcome<number>, tell: () => void) {
    endMoneyRequest(request, outcome, { memo: getMoneyRequest(request).memo, tell });
  }

  function settle(slip: MyBetSlip) {
    const paid = getPaidCashout(slip);
    if (paid === null) {
      return end({ status: 'refused', reason: 'other' }, () => tellUnpaid(myBetId, slip));
    }
    // Two can be found out together. Until its turn the second stays unknown, also for a restart.
    afterPaidSheets(() => {
      if (isSettled()) return;
      end({ status: 'done', answer: paid }, () => endPaidBet(myBetId, paid, showPaid));
    });
  }

  const stopWatching = useMyBetsStore.subscribe(() => {
    const slip = getMyBet(myBetId);
    const hasEnded = slip && hasClearEnd(slip);
    if (!hasEnded && !isSettled()) return;
    stopWatching();
    if (hasEnded && !isSettled()) settle(slip);
  });

  keepTrying(async () => {
    const outcome = await fetchSharedMyBet(myBetId);
    if (isSettled()) return;
    if (outcome.type !== 'SUCCESS') throw new Error('The bet could not be read');
    const { sentAt } = Memo.parse(getMoneyRequest(request).memo);
    const isLost = isOpenBet(outcome.slip) && Date.now() - sentAt >= LOST_AFTER_MS;
    if (!isLost && !hasClearEnd(outcome.slip)) throw new Error('The cash-out may still arrive');
    settle(outcome.slip);
  });
}
