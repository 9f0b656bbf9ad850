import type { BetSlipState } from '../slip/state';
import { betSlipCalculateSelector } from './question';

/**
 * What is bet on, and how: the question without its amounts. The customer reads those in the
 * fields, and may type them and press without waiting for the server.
 */
export const askedBetOf = (state: BetSlipState) =>
  betSlipCalculateSelector()({
    ...state,
    betSlipSubId: '',
    betSlipStake: '0',
    betSlipMultiwinTicketsCount: '0',
  });

/** The figures on screen are those of another bet, or nobody keeps them up to date. */
export const betSlipIsOutdatedSelector = (state: BetSlipState) =>
  state.betSlipPricedBet !== askedBetOf(state);

export const loseCalculation = (state: BetSlipState): BetSlipState => ({
  ...state,
  betSlipPricedBet: null,
});
