/*
 * Builds the reply to a placed bet from its calculation and the ids it was given. The sums of one
 * ticket are scaled by the number of ids, then shown as a smallest and a largest outcome. Ordinary
 * bets and tickets share the sums but differ in how the ids and the ticket members are given.
 */
import type { Forms } from '../frame/forms';
import { round2 } from '../frame/numbers';
import { activeBoostersOf } from './bonuses';
import type { Calculation } from './calculate';
import { TAX_RATE } from './limits';
import { errorRecords } from './slipErrors';
import { allTickets, sumsOf } from './sums';

/** `ticketCount` is absent for an ordinary bet. */
export function placeReply(
  calculation: Calculation,
  entityIds: string[],
  forms: Forms,
  ticketCount?: number,
) {
  const { entries, bonuses, bets } = calculation;
  const total = allTickets(calculation.total, entityIds.length);
  // Starting from the total also covers an empty list. In a system the smallest return is that of
  // its weakest single bet.
  const smallest = bets.reduce((least, bet) => (bet.gross < least.gross ? bet : least), total);
  // Tickets are equal and win or lose together, so their smallest outcome is the total.
  const least = ticketCount ? total : smallest;
  const asOneBet = ticketCount
    ? sumsOf(
        total.stake,
        entries.map(({ price }) => price),
        bonuses,
      )
    : total;
  // A total stake of 100 gives 12 of tax and leaves 88.
  const stakeTax = round2(total.stake * TAX_RATE);
  const sums = {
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
  };
  const names = Object.keys(sums) as (keyof typeof sums)[];
  const record = {
    ...(ticketCount
      ? { entityIds }
      : forms.pick<object>('ids', [{ entityId: entityIds[0] }, { entityIds }])),
    errors: errorRecords([], forms),
    total: {
      ...forms.lean(forms.numerics(sums, names), names),
      hasBonus: total.bonusGross > 0,
    },
    bonusDetails: { activeBoosterType: activeBoostersOf(bonuses) },
    multiwin: ticketCount !== undefined,
    ticketCount: ticketCount ?? 0,
  };
  // Names the members that do not apply: `bonusDetails` when no bonuses were calculated, and the
  // ticket members for an ordinary bet.
  return forms.lean(record, [
    ...(bonuses ? [] : (['bonusDetails'] as const)),
    ...(ticketCount ? [] : (['multiwin', 'ticketCount'] as const)),
  ]);
}
