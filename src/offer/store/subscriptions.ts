/*
 * Tracks which subscription needs which events and drops an event once the last one lets go of it.
 * `setSubscription` compares the old ids with the new, adjusts the counts by the difference, and
 * hands the new state to `removeEventItems`, so counts, entries and items change in one step.
 */
import { shallowEqual } from 'fast-equals';
import type { EventID } from '@/vocabulary';
import { removeEventItems } from './eventActions';
import type { EventsSlice, OfferAction, OfferState } from './state';

export type SubscriptionKind = 'events' | 'liveEvents' | 'details';

/**
 * Records the events that a subscription covers; with none, the subscription is forgotten. Events
 * that it covered before, and that no other one covers, leave the store.
 */
export function setSubscription(
  kind: SubscriptionKind,
  id: string,
  eventIds: readonly EventID[],
): OfferAction {
  return (state) => {
    const before = state.subscriptions[kind][id]?.eventIds ?? [];
    if (shallowEqual(before, eventIds)) return state;

    // As sets, so an id that is named twice in one list still counts once.
    const [were, are] = [new Set(before), new Set(eventIds)];
    const uncovered: EventID[] = [];
    let { counts } = state.subscriptions;
    for (const eventId of are) {
      if (!were.has(eventId)) counts = counts.set(eventId, (counts.get(eventId) ?? 0) + 1);
    }
    for (const eventId of were) {
      if (are.has(eventId)) continue;
      // A count of 1 is this subscription's own, so the id is deleted rather than set to 0;
      // `isEventCoveredSelector` relies on that, as it only asks `has`.
      if (counts.get(eventId) === 1) uncovered.push(eventId);
      else counts = counts.update(eventId, (count) => count - 1);
    }

    const entries = { ...state.subscriptions[kind], [id]: { eventIds } };
    if (eventIds.length === 0) delete entries[id];
    const subscriptions = {
      ...state.subscriptions,
      [kind]: entries,
      counts: counts.deleteAll(uncovered),
    };
    return removeEventItems(uncovered)({
      ...state,
      events: forgetOver(state.events, uncovered),
      subscriptions,
    });
  };
}

/**
 * The mark that an event is over goes with its last subscription.
 */
function forgetOver(events: EventsSlice, ids: readonly EventID[]): EventsSlice {
  const over = new Set([...events.over].filter((id) => !ids.includes(id)));
  return over.size === events.over.size ? events : { ...events, over };
}

export const isEventCoveredSelector = (state: OfferState, id: EventID) =>
  state.subscriptions.counts.has(id);

/** @public */
export const eventSubscriptionsSelector = (state: OfferState) => state.subscriptions.events;
