import type { BetSlipState } from './state';

export const betSlipSubscriptionIdSelector = (state: BetSlipState) => state.betSlipSubId;

/** Begins a new calculation: replies to the old one, and its multiwin figures, no longer count. */
export const betSlipUpdateSubId = (state: BetSlipState, subId: string): BetSlipState => ({
  ...state,
  betSlipSubId: subId,
  betSlipMultiwin: null,
  betSlipMultiwinTotal: null,
});
