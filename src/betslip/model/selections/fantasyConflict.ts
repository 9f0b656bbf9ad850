import { finishChange } from '../slip/finishChange';
import type { BetSlipState } from '../slip/state';
import type { PricedSelection } from './schemas';
import { betSlipRefIdsSelector, betSlipSelectionsSelector } from './selectors';
import { removeWithLink } from './toggle';

export const betSlipCategoryConflictSelector = (state: BetSlipState) =>
  state.betSlipCategoryConflict;

/** @public */
export const betSlipHasCategoryConflictSelector = (state: BetSlipState) =>
  betSlipCategoryConflictSelector(state) !== null;

/** Fantasy and regular selections do not mix, but only the server's first price tells which is which. */
export function betSlipDetectCategoryConflict(
  state: BetSlipState,
  newlyPriced: readonly PricedSelection[],
): BetSlipState {
  const priced = betSlipSelectionsSelector(state);
  const pending = newlyPriced.find(({ fantasy }) => priced.some((it) => it.fantasy !== fantasy));
  if (!pending) return state;
  return {
    ...state,
    betSlipCategoryConflict: { pendingRefId: pending.refId, isFantasyConflict: true },
  };
}

/** Keeps the newcomer alone. */
export const confirmConflictResolution = (state: BetSlipState, subId: string) =>
  resolve(state, subId, (refId, pendingRefId) => refId !== pendingRefId);

/** Keeps everything but the newcomer. */
export const cancelConflictResolution = (state: BetSlipState, subId: string) =>
  resolve(state, subId, (refId, pendingRefId) => refId === pendingRefId);

function resolve(
  state: BetSlipState,
  subId: string,
  leaves: (refId: string, pendingRefId: string) => boolean,
) {
  const conflict = state.betSlipCategoryConflict;
  if (!conflict) return state;
  const resolved = betSlipRefIdsSelector(state)
    .filter((refId) => leaves(refId, conflict.pendingRefId))
    .reduce(removeWithLink, state);
  return finishChange({ ...resolved, betSlipCategoryConflict: null }, subId);
}
