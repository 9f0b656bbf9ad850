import type { EventID, FilterTimeId } from '@/vocabulary';
import { filterByFilterTime } from '../event/filterByFilterTime';
import { isEventClosed } from '../event/isEventClosed';
import type { EventRecord } from '../records/eventItem';
import { getStartTime } from '../records/fixture';
import type { EventsSlice } from './state';

interface Listings {
  byCompetition: Map<string, EventID[]>;
  live: EventID[];
  /** By filter and competition. These also follow the clock, so each holds for one second. */
  coming: Map<string, { second: number; ids: readonly EventID[] }>;
}

// Worked out when first asked for and kept through every price and score, so that a list's selector
// looks at its own events and not at the whole offer.
const cache = new WeakMap<object, Listings>();

export function competitionEventIdsOf(
  events: EventsSlice,
  competitionId: string,
): readonly EventID[] {
  return listingsOf(events).byCompetition.get(competitionId) ?? [];
}

export function comingEventIdsOf(
  events: EventsSlice,
  competitionId: string,
  filter: FilterTimeId,
  now: Date,
): readonly EventID[] {
  const { coming } = listingsOf(events);
  const key = `${filter} ${competitionId}`;
  const second = Math.floor(now.getTime() / 1000);
  const known = coming.get(key);
  if (known?.second === second) return known.ids;

  const ids = competitionEventIdsOf(events, competitionId).filter((id) => {
    const event = events.items.get(id)?.event;
    if (!event || !isOnPrematchOffer(event)) return false;
    const start = new Date(getStartTime(event.fixture) ?? NaN);
    return (!event.fixture?.isVirtual || start > now) && filterByFilterTime(start, filter, now);
  });
  coming.set(key, { second, ids });
  return ids;
}

/** Whether a change of an event can alter a list. That of a price or a score cannot. */
export function movesBetweenLists(before: EventRecord, after: EventRecord): boolean {
  return before.fixture !== after.fixture || isOnPrematchOffer(before) !== isOnPrematchOffer(after);
}

export function liveEventIdsOf(events: EventsSlice): readonly EventID[] {
  return listingsOf(events).live;
}

/** A virtual event is closed by its start alone. */
function isOnPrematchOffer(event: EventRecord) {
  const { fixture, markets } = event;
  if (fixture?.isLive !== false || (fixture.isOutright && markets.length === 0)) return false;
  return Boolean(fixture.isVirtual) || !isEventClosed(event);
}

function listingsOf({ items, listing }: EventsSlice): Listings {
  const known = cache.get(listing);
  if (known) return known;

  const listings: Listings = { byCompetition: new Map(), live: [], coming: new Map() };
  for (const { id, event } of items.values()) {
    if (event.fixture?.isLive) listings.live.push(id);
    const competitionId = event.fixture?.path?.competitionId;
    if (!competitionId) continue;
    const ids = listings.byCompetition.get(competitionId) ?? [];
    listings.byCompetition.set(competitionId, ids);
    ids.push(id);
  }
  cache.set(listing, listings);
  return listings;
}
