import { isEventClosed } from '@/offer/event';
import type { SearchResultsState } from '@/offer/search';
import type { EventID } from '@/vocabulary';

const NONE: readonly EventID[] = [];

export const searchResultsIsIdleSelector = (search: SearchResultsState) => search.isIdle;

/** The rows appear together, but for an event that is late. A closed one has none. */
export function searchResultsIdsSelector({ isLoading, events, eventIds }: SearchResultsState) {
  if (isLoading) return NONE;
  return eventIds.filter((id) => {
    const item = events.get(id);
    return item && !isEventClosed(item.event);
  });
}
