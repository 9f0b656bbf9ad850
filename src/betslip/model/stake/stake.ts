import { isSameStake } from '@/vocabulary';
import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';

export const betSlipStakeSelector = (state: BetSlipState) => state.betSlipStake;
export const betSlipRawStakeSelector = (state: BetSlipState) => Number(state.betSlipStake);
/** @public */
export const betSlipFocusedInputSelector = (state: BetSlipState) => state.betSlipFocusedInput;
export const betSlipIsStakeFocusedSelector = (state: BetSlipState) =>
  betSlipFocusedInputSelector(state) === 'stake';

export function changeStake(state: BetSlipState, stake: string, subId: string): BetSlipState {
  if (stake === '' || isSameStake(stake, state.betSlipStake)) return state;
  const next = { ...state, betSlipStake: stake, betSlipMultiwin: null };
  return betSlipIsMultiwinTabSelectedSelector(state) ? betSlipUpdateSubId(next, subId) : next;
}
