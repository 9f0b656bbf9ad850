/*
 * Decides why a slip is refused and puts the reasons into the form of a reply. `slipErrors`
 * collects codes in a fixed order instead of stopping at the first, but some checks run only while
 * the list is still empty, so their order matters. `errorRecords` turns the result into records.
 */
import type { Forms } from '../frame/forms';
import { statusOf } from '../offer/markets/market';
import { HIGHEST_PRICE, LOWEST_PRICE } from '../offer/markets/prices';
import { goTogether } from './builder';
import type { Entry, Slip } from './calculate';
import { BUILDER_LEGS, LIMITS, MAX_RETURN, MAX_UNIT_STAKE, MIN_TOTAL_STAKE } from './limits';
import type { Sums } from './sums';

export type SlipError = { errorCode: string; errorData?: Record<string, string> };

/** As both replies list them. */
export function errorRecords(errors: SlipError[], forms: Forms) {
  // No errors may be sent as null or as an empty list.
  if (errors.length === 0) return forms.pick<never[] | null>('no errors', [null, []]);
  return errors.map(({ errorCode, errorData }) => ({
    errorCode,
    errorData: errorData && forms.numerics(errorData, Object.keys(errorData)),
  }));
}

const CHOOSE_A_SYSTEM = '70030010';
export const ODDS_CHANGED = '70030051';
export const BALANCE_TOO_LOW = '70030052';
export const FREE_BET_NOT_USABLE = '70030053';

/** Why the slip cannot be placed as it is; the same in the calculation and in the placing. */
export function slipErrors(slip: Slip, entries: Entry[], bets: Sums[], total: Sums): SlipError[] {
  const errors: SlipError[] = [];
  // Without `limit` the error has no data; with it the data is one member, such as `maximum`,
  // holding the amount as text with two decimals.
  function refuse(isWrong: boolean, errorCode: string, limit?: 'minimum' | 'maximum', amount = 0) {
    if (isWrong) errors.push({ errorCode, errorData: limit && { [limit]: amount.toFixed(2) } });
  }

  const picks = entries.flatMap((entry) => entry.picks);
  const statuses = picks.map(({ event, market, selection }) => statusOf(event, market, selection));
  const events = new Set(entries.map(({ event }) => event));
  const builders = entries.filter((entry) => entry.isBuilder);
  // A selection that couldn't be resolved shows as a missing pick. A resulted one is still found
  // but gets the same code.
  refuse(picks.length < slip.selections.length || statuses.includes('RESULTED'), 'not_found_error');
  // Entries on the same event shrink the set. This compares event objects by identity, not by id.
  refuse(events.size < entries.length, 'interrelation');
  refuse(
    builders.some((builder) => !goTogether(builder.picks)),
    'error.betbuilder_interrelation',
  );

  // A count that is off because of the errors above has been explained already.
  const { minSelections, maxSelections, minUnitStake } = LIMITS[slip.type];
  const isMiscounted =
    entries.length < minSelections ||
    entries.length > maxSelections ||
    builders.some((builder) => builder.picks.length > BUILDER_LEGS.maxSelections);
  refuse(errors.length === 0 && isMiscounted, 'error.limit.selections');
  // Reached with an empty list only if the count was right, so it concerns a system whose chosen
  // combinations make no bet.
  refuse(errors.length === 0 && bets.length === 0, CHOOSE_A_SYSTEM);

  refuse(statuses.includes('SUSPENDED'), 'warning.betSlip.oneOfSelectionsIsSuspended');
  refuse(
    picks.some(({ selection: { price } }) => price < LOWEST_PRICE || price > HIGHEST_PRICE),
    'error.limit.singleOdds',
  );
  // Spreads the minimum total over the bets and rounds up to the cent. If the minimum were 2.00
  // with 3 bets, each would need 0.67, as 0.66 would add up to 1.98. Without bets the share is 0,
  // which avoids dividing by zero.
  const shareOfTotal = bets.length > 0 ? Math.ceil((MIN_TOTAL_STAKE * 100) / bets.length) / 100 : 0;
  const minStake = Math.max(minUnitStake, shareOfTotal);
  refuse(slip.stake < minStake, 'error.limit.unitStake.minimum', 'minimum', minStake);
  refuse(slip.stake > MAX_UNIT_STAKE, 'error.limit.unitStake.maximum', 'maximum', MAX_UNIT_STAKE);
  // Looks at the uncapped return, because `gross` is cut to `MAX_RETURN` and could never exceed
  // it.
  refuse(
    total.uncapped > MAX_RETURN,
    'error.limit.unitStake.potentialReturn',
    'maximum',
    MAX_RETURN,
  );
  return errors;
}
