import { formatStakeNumber } from '@/vocabulary';
import type { Typed } from '../placing/typed';
import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector, betSlipIsSystemSelector } from '../slip/tabs';
import { betSlipSelectedCombinationsCountSelector } from '../system/selectors';

/**
 * What a press would pay now. A new stake or ticket count may be placed before the server has
 * priced it, so the total of the last reply can be a fraction of this.
 */
export function totalStakeOf(state: BetSlipState, typed: Typed) {
  const stake = Number(typed.stake ?? state.betSlipStake);
  // In binary, three times 1.10 is more than 3.30, and a balance of 3.30 would not pay it.
  return Number(formatStakeNumber(stake * countBets(state, typed)));
}

/** "3 × 10.00": equal only where the customer would pay the same for the same bets. */
export const stakesOf = (state: BetSlipState, typed: Typed = {}) =>
  `${countBets(state, typed)} × ${formatStakeNumber(typed.stake ?? state.betSlipStake)}`;

function countBets(state: BetSlipState, { ticketsCount }: Typed) {
  if (betSlipIsMultiwinTabSelectedSelector(state)) {
    return Number(ticketsCount ?? state.betSlipMultiwinTicketsCount);
  }
  return betSlipIsSystemSelector(state) ? betSlipSelectedCombinationsCountSelector(state) : 1;
}
