import { betSlipIsEmptySelector } from '../selections/selectors';
import { betSlipUpdateCombinations } from '../system/combinations';
import { WalletType } from '../vocabulary';
import { type BetSlipState, initialBetSlipState } from './state';
import { betSlipUpdateSubId } from './subId';
import { betSlipChangeActiveTabAfterAction } from './tabs';

/** The end of every action that adds or removes selections. */
export const finishChange = (state: BetSlipState, subId: string) =>
  followSelections({ ...betSlipUpdateSubId(state, subId), betSlipGone: [] });

/** Brings the tab and the system in line with the selections; without any, starts afresh. */
export const followSelections = (state: BetSlipState) =>
  betSlipIsEmptySelector(state)
    ? betSlipClear(state)
    : betSlipUpdateCombinations(betSlipChangeActiveTabAfterAction(state));

/** Which odds changes to accept is a standing choice; the wallet is chosen for one bet. */
export const betSlipClear = (state: BetSlipState): BetSlipState => ({
  ...initialBetSlipState,
  betSlipFocusedInput: state.betSlipFocusedInput,
  betSlipSettings: { ...state.betSlipSettings, betSlipWalletMode: WalletType.REAL_MONEY },
});
