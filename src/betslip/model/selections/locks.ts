import type { BetSlipState } from '../slip/state';
import { betSlipStatuses } from '../vocabulary';
import { betSlipIsSystemCombinedWithFreeBetSelector } from '../wallet/selectors';
import type { BetSlipSelection } from './schemas';
import {
  betSlipSelectionsByEventIdSelector,
  betSlipSelectionSelector,
  betSlipSelectionsSelector,
} from './selectors';

/** A leg needs no price of its own while its bet builder has one. Unpriced is not locked. */
export function betSlipIsSelectionLocked(selection: BetSlipSelection | null | undefined) {
  if (!selection) return false;
  const hasPrice = selection.price !== 0 || selection.totalPrice !== 0;
  return !hasPrice || selection.selectionStatus !== betSlipStatuses.OPEN;
}

export const betSlipIsSelectionLockedSelector = (refId: string) => (state: BetSlipState) =>
  betSlipIsSelectionLocked(betSlipSelectionSelector(refId)(state));

/** One leg that cannot be bet on locks them all. */
export const betSlipIsBuilderLockedSelector = (eventId: string) => (state: BetSlipState) =>
  betSlipSelectionsByEventIdSelector(eventId)(state).some(betSlipIsSelectionLocked);

/** Whether the banner and the footer show a lock. Placing asks `betSlipPlaceLockSelector`. */
export const betSlipIsSelectionsLockedSelector = (state: BetSlipState) =>
  betSlipSelectionsSelector(state).some(betSlipIsSelectionLocked) ||
  betSlipIsSystemCombinedWithFreeBetSelector(state);
