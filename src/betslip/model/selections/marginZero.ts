import { ownValue } from '@/kit/data';
import type { BetSlipState } from '../slip/state';
import { betSlipUpdateSubId } from '../slip/subId';
import { betSlipRulesSelector } from '../slip/tabs';
import { betSlipIsBuilderSelector, betSlipIsEventActiveSelector, slotsOf } from './selectors';
import { omit, withLink, withSlots } from './slots';

export const betSlipLinkedSelectionByEventIdSelector = (eventId: string) => (state: BetSlipState) =>
  ownValue(state.betSlipLinkedSelections, eventId) ?? null;

export const betSlipIsEnhancedMarginZeroSelector = (eventId: string) => (state: BetSlipState) =>
  betSlipLinkedSelectionByEventIdSelector(eventId)(state)?.isMarginZeroActive ?? false;

export const betSlipHasAnyLinkedSelectionsSelector = (state: BetSlipState) =>
  linksInSlip(state).length > 0;

/** At least one event is played at its margin-zero price. */
export const betSlipIsMarginZeroSwappedSelector = (state: BetSlipState) =>
  linksInSlip(state).some(([, link]) => link.isMarginZeroActive);

export const betSlipHasMarginZeroEventsSelector = (state: BetSlipState) =>
  betSlipRulesSelector(state).tellsMarginZero &&
  !betSlipIsBuilderSelector(state) &&
  betSlipIsMarginZeroSwappedSelector(state);

/**
 * Switches all margin-zero selections together: to regular prices while any has its enhanced price,
 * else to enhanced ones.
 */
export function swapMarginZeroSelections(state: BetSlipState, subId: string) {
  const isMarginZeroActive = !betSlipIsMarginZeroSwappedSelector(state);
  let next = state;
  for (const [eventId, link] of linksInSlip(state)) {
    const [held] = Object.entries(slotsOf(state, eventId));
    if (!held || link.isMarginZeroActive === isMarginZeroActive) continue;
    const [refId, selection] = held;
    next = { ...next, betSlipSelections: omit(next.betSlipSelections, eventId) };
    next = withSlots(next, eventId, { [link.refId]: null });
    next = withLink(next, eventId, { refId, price: selection?.price, isMarginZeroActive });
  }
  return betSlipUpdateSubId(next, subId);
}

export function updateLinkedSelectionPrices(
  state: BetSlipState,
  prices: readonly { eventId: string; price: number }[],
) {
  return prices.reduce((next, { eventId, price }) => {
    const link = betSlipLinkedSelectionByEventIdSelector(eventId)(next);
    return link && link.price !== price ? withLink(next, eventId, { ...link, price }) : next;
  }, state);
}

/** Links of events that have left the slip stay in the state, and must be ignored. */
const linksInSlip = (state: BetSlipState) =>
  Object.entries(state.betSlipLinkedSelections).filter(([eventId]) =>
    betSlipIsEventActiveSelector(eventId)(state),
  );
