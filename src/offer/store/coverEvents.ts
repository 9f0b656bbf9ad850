import { useEffect, useId, useLayoutEffect } from 'react';
import type { EventID } from '@/vocabulary';
import { useEventsDataStore } from '../events-data/eventsDataStore';
import type { OfferAction } from './state';
import { dispatch, store } from './store';
import { isEventCoveredSelector, setSubscription, type SubscriptionKind } from './subscriptions';

/** Says which events a subscription needs from now on, and forgets those that nobody needs. */
export function coverEvents(
  kind: SubscriptionKind,
  id: string,
  eventIds: readonly EventID[],
  ...alongWith: OfferAction[]
) {
  const before = store.getState().subscriptions[kind][id]?.eventIds ?? [];
  dispatch(...alongWith, setSubscription(kind, id, eventIds));
  const uncovered = before.filter((eventId) => !isEventCoveredSelector(store.getState(), eventId));
  useEventsDataStore.getState().removeEventsData(uncovered);
}

/**
 * Keeps events in the stores for as long as the caller is mounted. Focus does not matter: a screen
 * that lies under another keeps its rows, and so its scroll position.
 */
export function useCoveredEvents(eventIds: readonly EventID[]) {
  const id = useId();
  // Before the clean-up of a screen that this one replaces, which would take a shared event along.
  useLayoutEffect(() => coverEvents('details', id, eventIds), [id, eventIds]);
  useEffect(() => () => coverEvents('details', id, []), [id]);
}
