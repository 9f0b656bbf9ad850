import { betSlipIsBuilderSelector, betSlipIsMoreThanOneSelector } from '../selections/selectors';
import { BetType } from '../vocabulary';
import type { BetSlipState } from './state';

export const betSlipTabSelector = (state: BetSlipState) => state.betSlipActiveTab;

export const betSlipIsComboSelector = (state: BetSlipState) =>
  state.betSlipActiveTab === BetType.COMBO;

export const betSlipIsSystemSelector = (state: BetSlipState) =>
  state.betSlipActiveTab === BetType.SYSTEM;

export const betSlipIsMultiwinTabSelectedSelector = (state: BetSlipState) =>
  state.betSlipActiveTab === BetType.MULTIWIN;

/** The kind of bet that the selections make by themselves. */
export function automaticBetType(state: BetSlipState) {
  if (betSlipIsBuilderSelector(state)) return BetType.ACCUMULATOR_BUILDER;
  return betSlipIsMoreThanOneSelector(state) ? BetType.COMBO : BetType.SINGLE;
}

/** The type that the server is told. To it multiwin is no type but a number of tickets. */
export const betSlipCalculateBetType = (state: BetSlipState) =>
  betSlipIsMultiwinTabSelectedSelector(state) ? automaticBetType(state) : state.betSlipActiveTab;

export const betSlipIsTotalOddsEnabledSelector = (state: BetSlipState) =>
  betSlipIsMultiwinTabSelectedSelector(state) ||
  (!betSlipIsSystemSelector(state) && automaticBetType(state) !== BetType.SINGLE);

/** The tabs that the customer chose are kept, except that a system cannot hold a bet builder. */
export function betSlipChangeActiveTabAfterAction(state: BetSlipState): BetSlipState {
  const isKept =
    betSlipIsMultiwinTabSelectedSelector(state) ||
    (betSlipIsSystemSelector(state) && !betSlipIsBuilderSelector(state));
  return isKept ? state : { ...state, betSlipActiveTab: automaticBetType(state) };
}

export function changeActiveTab(state: BetSlipState, tab: BetType): BetSlipState {
  if (tab === state.betSlipActiveTab) return state;
  const next = {
    ...state,
    betSlipActiveTab: tab,
    betSlipMultiwin: null,
    betSlipMultiwinTotal: null,
  };
  if (tab !== BetType.MULTIWIN) return next;
  const count = Number(state.betSlipMultiwinTicketsCount);
  return { ...next, betSlipMultiwinTicketsCount: count > 0 ? String(count) : '1' };
}
