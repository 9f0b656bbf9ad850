import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';
import { betSlipCalculateSelector } from './question';

// Kept for each state, since the button, the messages and the store all ask at every new price.
const askedBets = new WeakMap<BetSlipState, string | false>();

/**
 * What is bet on, and how: the question without its amounts. The customer reads those in the
 * fields, and may type them and press without waiting for the server.
 */
export function askedBetOf(state: BetSlipState) {
  const bet =
    askedBets.get(state) ??
    betSlipCalculateSelector()({
      ...state,
      betSlipSubId: '',
      betSlipStake: '0',
      betSlipMultiwinTicketsCount: '0',
    });
  askedBets.set(state, bet);
  return bet;
}

/** The figures on screen are those of another bet, or nobody keeps them up to date. */
export const betSlipIsOutdatedSelector = (state: BetSlipState) =>
  state.betSlipPricedBet !== askedBetOf(state);

export const loseCalculation = (state: BetSlipState): BetSlipState => ({
  ...state,
  betSlipPricedBet: null,
});

/**
 * A reply names only its id, so every bet needs an id of its own. With a shared one, a late reply
 * about the bet before would unlock this one at the old price.
 */
export function withOwnCalculation(before: BetSlipState, after: BetSlipState, newId: () => string) {
  if (after === before || after.betSlipSubId !== before.betSlipSubId) return after;
  const bet = askedBetOf(after);
  if (!bet || bet === askedBetOf(before)) return after;
  return loseCalculation(betSlipUpdateSubId(after, newId()));
}
