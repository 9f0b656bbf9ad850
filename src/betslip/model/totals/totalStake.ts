import type { Typed } from '../placing/typed';
import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector, betSlipIsSystemSelector } from '../slip/tabs';
import { betSlipSelectedCombinationsCountSelector } from '../system/selectors';

/** As the server's last reply gave it. */
export const betSlipTotalStakeSelector = (state: BetSlipState) => state.betSlipTotal.totalStake;

/**
 * What a press would pay now. A new stake or ticket count may be placed before the server has
 * priced it, so the total of the last reply can be a fraction of this.
 */
export function totalStakeOf(state: BetSlipState, typed: Typed) {
  return Number(typed.stake ?? state.betSlipStake) * countBets(state, typed);
}

function countBets(state: BetSlipState, { ticketsCount }: Typed) {
  if (betSlipIsMultiwinTabSelectedSelector(state)) {
    return Number(ticketsCount ?? state.betSlipMultiwinTicketsCount);
  }
  return betSlipIsSystemSelector(state) ? betSlipSelectedCombinationsCountSelector(state) : 1;
}
