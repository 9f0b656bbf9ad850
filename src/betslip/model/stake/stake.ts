import { isSameStake } from '@/vocabulary';
import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';
import { betSlipIsFreeBetSelector } from '../wallet/selectors';

export const betSlipStakeSelector = (state: BetSlipState) => state[stakeFieldOf(state)];
export const betSlipRawStakeSelector = (state: BetSlipState) => Number(betSlipStakeSelector(state));
export const betSlipIsStakeFocusedSelector = (state: BetSlipState) =>
  state.betSlipFocusedInput === 'stake';

export function changeStake(state: BetSlipState, stake: string, subId: string): BetSlipState {
  if (stake === '' || isSameStake(stake, betSlipStakeSelector(state))) return state;
  const next = { ...state, [stakeFieldOf(state)]: stake, betSlipMultiwin: null };
  return betSlipIsMultiwinTabSelectedSelector(state) ? betSlipUpdateSubId(next, subId) : next;
}

const stakeFieldOf = (state: BetSlipState) =>
  betSlipIsFreeBetSelector(state) ? 'betSlipFreebetStake' : 'betSlipStake';
