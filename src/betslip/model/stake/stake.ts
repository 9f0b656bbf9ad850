import { isSameStake } from '@/vocabulary';
import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';

export const betSlipStakeSelector = (state: BetSlipState) => state.betSlipStake;
export const betSlipRawStakeSelector = (state: BetSlipState) => Number(state.betSlipStake);
/** @public */
export const betSlipFocusedInputSelector = (state: BetSlipState) => state.betSlipFocusedInput;
export const betSlipIsStakeFocusedSelector = (state: BetSlipState) =>
  betSlipFocusedInputSelector(state) === 'stake';

/** Each stake has a calculation of its own: a late reply about the last one must not count. */
export function changeStake(state: BetSlipState, stake: string, subId: string): BetSlipState {
  if (stake === '' || isSameStake(stake, state.betSlipStake)) return state;
  return betSlipUpdateSubId({ ...state, betSlipStake: stake }, subId);
}
