import type { EventID } from '@/vocabulary';
import type { EventsSlice } from './state';

interface Listings {
  byCompetition: Map<string, EventID[]>;
  live: EventID[];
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

export function liveEventIdsOf(events: EventsSlice): readonly EventID[] {
  return listingsOf(events).live;
}

function listingsOf({ items, listing }: EventsSlice): Listings {
  const known = cache.get(listing);
  if (known) return known;

  const listings: Listings = { byCompetition: new Map(), live: [] };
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
