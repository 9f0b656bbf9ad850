import type { BetSlipState, EventSlots, LinkedSelection } from '../slip/state';
import { betSlipIsEventActiveSelector, eventOf, slotsOf } from './selectors';

// The only steps that change which selections the slip holds. They keep two promises: an event
// is listed only while it holds a selection, and is a bet builder only while it is listed.

export function withSlots(state: BetSlipState, eventId: string, slots: EventSlots): BetSlipState {
  return { ...state, betSlipSelections: { ...state.betSlipSelections, [eventId]: slots } };
}

/** Adds the selection unpriced; one that is there already loses its price. */
export function betSlipAddSelection(state: BetSlipState, refId: string) {
  const eventId = eventOf(refId);
  return withSlots(state, eventId, { ...slotsOf(state, eventId), [refId]: null });
}

export function betSlipRemoveSelection(state: BetSlipState, refId: string) {
  const eventId = eventOf(refId);
  const slots = omit(slotsOf(state, eventId), refId);
  return Object.keys(slots).length > 0
    ? withSlots(state, eventId, slots)
    : betSlipRemoveSelectionsByEventId(state, eventId);
}

export function betSlipRemoveSelectionsByEventId(
  state: BetSlipState,
  eventId: string,
): BetSlipState {
  if (!betSlipIsEventActiveSelector(eventId)(state)) return state;
  const builders = state.betSlipBuilders;
  return {
    ...state,
    betSlipSelections: omit(state.betSlipSelections, eventId),
    betSlipBuilders: builders.includes(eventId)
      ? builders.filter((id) => id !== eventId)
      : builders,
  };
}

export function betSlipAddBuilder(state: BetSlipState, eventId: string): BetSlipState {
  if (state.betSlipBuilders.includes(eventId)) return state;
  return { ...state, betSlipBuilders: [...state.betSlipBuilders, eventId] };
}

/** Adds a list; an event that gets several of its ids, or any with `allBuilders`, is a builder. */
export function betSlipAddSelections(
  state: BetSlipState,
  refIds: readonly string[],
  allBuilders = false,
) {
  const eventIds = refIds.map(eventOf);
  return eventIds
    .filter((id) => allBuilders || eventIds.indexOf(id) !== eventIds.lastIndexOf(id))
    .reduce(betSlipAddBuilder, refIds.reduce(betSlipAddSelection, state));
}

/** Sets the event's margin-zero partner, or forgets it when none is given. */
export function withLink(
  state: BetSlipState,
  eventId: string,
  link: LinkedSelection | undefined,
): BetSlipState {
  const links = state.betSlipLinkedSelections;
  if (!link && !Object.hasOwn(links, eventId)) return state;
  return {
    ...state,
    betSlipLinkedSelections: link ? { ...links, [eventId]: link } : omit(links, eventId),
  };
}

export function omit<T>(record: Record<string, T>, key: string): Record<string, T> {
  const { [key]: _omitted, ...rest } = record;
  return rest;
}
