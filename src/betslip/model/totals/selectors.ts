import { betSlipIsErrorSelector } from '../messages/selectors';
import { betSlipIsSelectionsLockedSelector } from '../selections/locks';
import type { BetSlipState } from '../slip/state';
import { betSlipIsMultiwinTabSelectedSelector } from '../slip/tabs';

export const betSlipTotalSelector = (state: BetSlipState) => state.betSlipTotal;
export const betSlipMultiwinTotalSelector = (state: BetSlipState) => state.betSlipMultiwinTotal;

export const betSlipHasPotentialReturnTaxSelector = (state: BetSlipState) =>
  state.betSlipTotal.hasPotentialReturnTax;

/** No return has been calculated, so there are no figures to show. */
export const betSlipIsTotalLockedSelector = (state: BetSlipState) =>
  state.betSlipTotal.maxPotentialReturnAfterTax === 0;

export const betSlipMaxPotentialReturnAfterTaxSelector = (state: BetSlipState) =>
  (betSlipIsMultiwinTabSelectedSelector(state) &&
    state.betSlipMultiwinTotal?.potentialReturnAfterTax) ||
  state.betSlipTotal.maxPotentialReturnAfterTax;

export const betSlipBannerValueSelector = (state: BetSlipState) => ({
  isError: betSlipIsErrorSelector(state),
  isSelectionsLocked: betSlipIsSelectionsLockedSelector(state),
  maxTotalPrice: state.betSlipTotal.maxTotalPrice,
  maxPotentialReturnAfterTax: state.betSlipTotal.maxPotentialReturnAfterTax,
});

export const betSlipFooterTotalStakeSelector = (state: BetSlipState) => ({
  ...footerLocks(state),
  totalStake: state.betSlipTotal.totalStake,
});

export const betSlipFooterTotalOddsSelector = (state: BetSlipState) => ({
  ...footerLocks(state),
  maxTotalPrice: state.betSlipTotal.maxTotalPrice,
});

export const betSlipBoosterFooterSelector = ({ betSlipTotal }: BetSlipState) => ({
  maxPotentialBonusAfterTax: betSlipTotal.maxPotentialBonusAfterTax,
  maxPotentialReturnAfterTax: betSlipTotal.maxPotentialReturnAfterTax,
});

const footerLocks = (state: BetSlipState) => ({
  isLocked: betSlipIsTotalLockedSelector(state),
  isSelectionsLocked: betSlipIsSelectionsLockedSelector(state),
});
