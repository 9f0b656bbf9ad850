import { betSlipIsErrorSelector } from '../messages/selectors';
import type { Typed } from '../placing/typed';
import { betSlipIsSelectionsLockedSelector } from '../selections/locks';
import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';
import { stakesOf, totalStakeOf } from './totalStake';

export const betSlipTotalSelector = (state: BetSlipState) => state.betSlipTotal;

/** No return has been calculated, so there are no figures to show. */
export const betSlipIsTotalLockedSelector = (state: BetSlipState) =>
  state.betSlipTotal.maxPotentialReturnAfterTax === 0;

export const betSlipMaxPotentialReturnAfterTaxSelector = (state: BetSlipState) =>
  (betSlipIsMultiwinTabSelectedSelector(state) &&
    state.betSlipMultiwinTotal?.potentialReturnAfterTax) ||
  state.betSlipTotal.maxPotentialReturnAfterTax;

/**
 * The possible win of what a press would pay now; null after a new stake, until the server has
 * worked it out.
 */
export const betSlipWinOfStakeSelector = (typed: Typed) => (state: BetSlipState) =>
  state.betSlipPricedSubId === state.betSlipSubId && stakesOf(state, typed) === stakesOf(state)
    ? betSlipMaxPotentialReturnAfterTaxSelector(state)
    : null;

export const betSlipBannerValueSelector = (state: BetSlipState) => ({
  isError: betSlipIsErrorSelector(state),
  isSelectionsLocked: betSlipIsSelectionsLockedSelector(state),
  maxTotalPrice: state.betSlipTotal.maxTotalPrice,
  maxPotentialReturnAfterTax: state.betSlipTotal.maxPotentialReturnAfterTax,
});

/** 0, which shows as a dash, while the figure cannot be used. */
export const betSlipFooterTotalStakeSelector = (typed: Typed) => (state: BetSlipState) =>
  (hasUsableTotals(state) && totalStakeOf(state, typed)) || 0;

export const betSlipFooterTotalOddsSelector = (state: BetSlipState) =>
  hasUsableTotals(state) ? state.betSlipTotal.maxTotalPrice : 0;

/** The possible win in its two parts. */
export const betSlipBoosterFooterSelector = ({ betSlipTotal: total }: BetSlipState) => ({
  initialWin: total.maxPotentialReturnAfterTax - total.maxPotentialBonusAfterTax,
  bonus: total.maxPotentialBonusAfterTax,
});

export const hasUsableTotals = (state: BetSlipState) =>
  !betSlipIsTotalLockedSelector(state) && !betSlipIsSelectionsLockedSelector(state);
