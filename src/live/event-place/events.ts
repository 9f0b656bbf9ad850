import { captureException } from '@/kit/reporting';
import type { EventState, EventStates } from '@/offer/registry';
import {
  type EventID,
  LIVE_EVENT_STATUSES_HIDDEN,
  PRE_MATCH_EVENT_STATUSES_HIDDEN,
} from '@/vocabulary';

/** In the server's order. An event that a message does not touch stays the same object. */
export type PlacedEvents = ReadonlyMap<EventID, EventState>;

export function withEvents(events: PlacedEvents, received: EventStates): PlacedEvents {
  const next = new Map(events);
  for (const [id, state] of received) if (state) next.set(id, state);
  return next;
}

export function withoutEvents(events: PlacedEvents, received: EventStates): PlacedEvents {
  const next = new Map(events);
  for (const id of received.keys()) next.delete(id);
  return next;
}

/** An update never brings an event. One that it says is over goes, and is listed in `closed`. */
export function withUpdates(events: PlacedEvents, received: EventStates) {
  const data = new Map(events);
  const closed: EventStates = new Map();

  for (const [id, change] of received) {
    const stored = data.get(id);
    if (!change || !stored) continue;
    try {
      if (closes(change, stored)) {
        data.delete(id);
        closed.set(id, null);
      } else data.set(id, merge(stored, change));
    } catch (error) {
      captureException(error, { tags: { type: '[eventPlace] update' } });
    }
  }
  return { data, closed };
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
    outrights: mergeMarkets(stored.outrights, change.outrights),
  };
}

function mergeMarkets(stored: EventState['markets'], changes: EventState['markets']) {
  if (!changes?.size) return stored;
  const markets = new Map(stored);
  for (const [id, change] of changes) markets.set(id, { ...markets.get(id), ...change });
  return markets;
}
