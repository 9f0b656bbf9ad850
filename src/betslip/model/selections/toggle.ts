import { finishChange } from '../slip/finishChange';
import type { BetSlipState } from '../slip/state';
import {
  betSlipAreIdsActiveSelector,
  betSlipIsActiveSelector,
  betSlipIsSelectionBuilderSelector,
  betSlipSelectionsNotInBetSlipSelectionSelector,
  eventOf,
} from './selectors';
import {
  betSlipAddBuilder,
  betSlipAddSelection,
  betSlipAddSelections,
  betSlipRemoveSelection,
  betSlipRemoveSelectionsByEventId,
  withLink,
} from './slots';

export interface Tap {
  refId: string;
  /** The button stands in a list of bet-builder markets. */
  isBuilder?: boolean;
  /** On a margin-zero market: the same selection on the regular one. */
  linkedRefId?: string;
  isMarginZero?: boolean;
}

/** A tap replaces whatever the event held, unless it adds one more leg to a bet builder. */
export function toggleSelection(state: BetSlipState, tap: Tap, subId: string) {
  const { refId, isBuilder = false, linkedRefId, isMarginZero } = tap;
  if (betSlipIsActiveSelector(refId, isBuilder)(state)) return removeSelection(state, refId, subId);

  const eventId = eventOf(refId);
  const joinsBuilder = isBuilder && betSlipIsSelectionBuilderSelector(refId)(state);
  const withRoom = joinsBuilder ? state : betSlipRemoveSelectionsByEventId(state, eventId);
  const added = betSlipAddSelection(withRoom, refId);
  const marked = isBuilder ? betSlipAddBuilder(added, eventId) : added;
  const link =
    linkedRefId && isMarginZero ? { refId: linkedRefId, isMarginZeroActive: true } : undefined;
  return finishChange(withLink(marked, eventId, link), subId);
}

/** A ready-made bet: takes it out when all of it is in the slip, else adds what is missing. */
export function toggleSelections(
  state: BetSlipState,
  refIds: readonly string[],
  isBuilder: boolean,
  subId: string,
) {
  if (betSlipAreIdsActiveSelector(refIds, isBuilder)(state)) {
    return finishChange(refIds.reduce(betSlipRemoveSelection, state), subId);
  }
  const missing = betSlipSelectionsNotInBetSlipSelectionSelector(refIds, isBuilder)(state);
  // The event may still be linked to the margin-zero partner of an earlier selection. Swapping
  // prices would then bring that one into the slip.
  const unlinked = missing.reduce((next, id) => withLink(next, eventOf(id), undefined), state);
  return finishChange(betSlipAddSelections(unlinked, missing), subId);
}

export function removeSelection(state: BetSlipState, refId: string, subId: string) {
  return finishChange(removeWithLink(state, refId), subId);
}

export function removeSelectionsByEventId(state: BetSlipState, eventId: string, subId: string) {
  const removed = betSlipRemoveSelectionsByEventId(state, eventId);
  return finishChange(withLink(removed, eventId, undefined), subId);
}

export function removeWithLink(state: BetSlipState, refId: string) {
  return withLink(betSlipRemoveSelection(state, refId), eventOf(refId), undefined);
}
