import type { BetSlipState } from '../slip/state';
import { betSlipStatuses } from '../vocabulary';
import { betSlipIsSystemCombinedWithFreeBetSelector } from '../wallet/selectors';
import type { BetSlipSelection } from './schemas';
import { betSlipSelectionsSelector } from './selectors';

/** A leg needs no price of its own while its bet builder has one. Unpriced is not locked. */
export function betSlipIsSelectionLocked(selection: BetSlipSelection | null | undefined) {
  if (!selection) return false;
  const hasPrice = selection.price !== 0 || selection.totalPrice !== 0;
  return !hasPrice || selection.selectionStatus !== betSlipStatuses.OPEN;
}

/** Whether the banner and the footer show a lock. Placing asks `betSlipPlaceLockSelector`. */
export const betSlipIsSelectionsLockedSelector = (state: BetSlipState) =>
  betSlipSelectionsSelector(state).some(betSlipIsSelectionLocked) ||
  betSlipIsSystemCombinedWithFreeBetSelector(state);
