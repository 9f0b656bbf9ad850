import { round2 } from '../frame/numbers';
import { activeBoostersOf } from './bonuses';
import type { Calculation } from './calculate';
import { TAX_RATE } from './limits';
import { allTickets, sumsOf } from './sums';

/** `ticketCount` is absent for an ordinary bet. */
export function placeReply(calculation: Calculation, entityIds: string[], ticketCount?: number) {
  const { entries, bonuses, bets } = calculation;
  const total = allTickets(calculation.total, entityIds.length);
  const smallest = bets.reduce((least, bet) => (bet.gross < least.gross ? bet : least), total);
  const least = ticketCount ? total : smallest;
  const asOneBet = ticketCount
    ? sumsOf(
        total.stake,
        entries.map(({ price }) => price),
        bonuses,
      )
    : total;
  const stakeTax = round2(total.stake * TAX_RATE);
  return {
    ...(ticketCount ? { entityIds } : { entityId: entityIds[0] }),
    errors: null,
    total: {
      totalStake: total.stake,
      totalStakeTax: stakeTax,
      totalStakeAfterTax: round2(total.stake - stakeTax),
      totalAmountWithoutBonus: round2(total.paidOut - total.bonusPaidOut),
      totalAmountWithoutBonusAndMultiwin: round2(asOneBet.paidOut - asOneBet.bonusPaidOut),
      minTotalPrice: round2(least.price),
      minPotentialReturn: least.gross,
      minPotentialReturnTax: least.tax,
      minPotentialReturnAfterTax: least.paidOut,
      maxTotalPrice: total.price,
      maxPotentialBonus: total.bonusGross,
      maxPotentialReturn: total.gross,
      maxPotentialReturnTax: total.tax,
      maxPotentialReturnAfterTax: total.paidOut,
      maxPotentialBonusTax: round2(total.bonusGross - total.bonusPaidOut),
      maxPotentialBonusAfterTax: total.bonusPaidOut,
      hasBonus: total.bonusGross > 0,
    },
    bonusDetails: { activeBoosterType: activeBoostersOf(bonuses) },
    multiwin: ticketCount !== undefined,
    ticketCount: ticketCount ?? 0,
  };
}
