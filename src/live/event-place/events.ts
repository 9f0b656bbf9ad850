import type { EventState, EventStates } from '@/offer/live-list';
import {
  type EventID,
  LIVE_EVENT_STATUSES_HIDDEN,
  PRE_MATCH_EVENT_STATUSES_HIDDEN,
} from '@/vocabulary';

/** In the server's order. An event that a message does not touch stays the same object. */
export type PlacedEvents = ReadonlyMap<EventID, EventState>;

export function eventsOf(received: EventStates): PlacedEvents {
  const events = new Map<EventID, EventState>();
  for (const [id, state] of received) if (state) events.set(id, state);
  return events;
}

/** A new event goes to the end, a known one is replaced in its place. */
export function withEvents(events: PlacedEvents, received: EventStates): PlacedEvents {
  return new Map([...events, ...eventsOf(received)]);
}

export function withoutEvents(events: PlacedEvents, received: EventStates): PlacedEvents {
  const next = new Map(events);
  for (const id of received.keys()) next.delete(id);
  return next;
}

/** An update never adds an event. It removes an event that it reports as over. */
export function withUpdates(events: PlacedEvents, received: EventStates): PlacedEvents {
  const next = new Map(events);
  for (const [id, change] of received) {
    const stored = next.get(id);
    if (!change || !stored) continue;
    if (closes(change, stored)) next.delete(id);
    else next.set(id, merge(stored, change));
  }
  return next;
}

function closes({ event }: EventState, stored: EventState) {
  const over = stored.event?.isLive ? LIVE_EVENT_STATUSES_HIDDEN : PRE_MATCH_EVENT_STATUSES_HIDDEN;
  return event?.eventStatus !== undefined && over.has(event.eventStatus);
}

function merge(stored: EventState, change: EventState): EventState {
  return {
    event: { ...stored.event, ...change.event },
    match: { ...stored.match, ...change.match },
    markets: mergeMarkets(stored.markets, change.markets),
  };
}

function mergeMarkets(stored: EventState['markets'], changes: EventState['markets']) {
  if (!changes?.size) return stored;
  const markets = new Map(stored);
  for (const [id, change] of changes) markets.set(id, { ...markets.get(id), ...change });
  return markets;
}
