import { BetType } from '@/vocabulary';
import { betSlipIsBuilderSelector, betSlipIsMoreThanOneSelector } from '../selections/selectors';
import { BET_TYPES } from './betTypes';
import type { BetSlipState } from './state';

export const betSlipTabSelector = (state: BetSlipState) => state.betSlipActiveTab;

export const betSlipRulesSelector = (state: BetSlipState) => BET_TYPES[state.betSlipActiveTab];

export const betSlipIsSystemSelector = (state: BetSlipState) =>
  betSlipRulesSelector(state).stakePer === 'combination';

export const betSlipIsMultiwinTabSelectedSelector = (state: BetSlipState) =>
  betSlipRulesSelector(state).stakePer === 'ticket';

/** The kind of bet that the selections make by themselves. */
export function automaticBetType(state: BetSlipState) {
  if (betSlipIsBuilderSelector(state)) return BetType.ACCUMULATOR_BUILDER;
  return betSlipIsMoreThanOneSelector(state) ? BetType.COMBO : BetType.SINGLE;
}

/** The type that the server is told. To it multiwin is no type but a number of tickets. */
export const betSlipCalculateBetType = (state: BetSlipState) =>
  betSlipIsMultiwinTabSelectedSelector(state) ? automaticBetType(state) : state.betSlipActiveTab;

/** Whether the chat can show the bet. */
export const betSlipHasCouponSelector = (state: BetSlipState) =>
  BET_TYPES[betSlipCalculateBetType(state)].chatType !== undefined;

export const betSlipIsTotalOddsEnabledSelector = (state: BetSlipState) =>
  betSlipIsMultiwinTabSelectedSelector(state) ||
  (!betSlipIsSystemSelector(state) && automaticBetType(state) !== BetType.SINGLE);

/** A tab that the customer chose is kept, unless it cannot hold the bet builder that has joined. */
export function betSlipChangeActiveTabAfterAction(state: BetSlipState): BetSlipState {
  const { isChosen, takesBuilders } = betSlipRulesSelector(state);
  const isKept = isChosen && (takesBuilders || !betSlipIsBuilderSelector(state));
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
  if (BET_TYPES[tab].stakePer !== 'ticket') return next;
  const count = Number(state.betSlipMultiwinTicketsCount);
  return { ...next, betSlipMultiwinTicketsCount: count > 0 ? String(count) : '1' };
}
