import type { SearchResultsState } from '@/offer/search';
import type { EventID } from '@/vocabulary';

const NONE: readonly EventID[] = [];

export const searchResultsIsIdleSelector = (search: SearchResultsState) => search.isIdle;

/** The rows appear together. One whose event is late stays empty until it comes. */
export const searchResultsIdsSelector = ({ isLoading, events, eventIds }: SearchResultsState) =>
  isLoading || events.size === 0 ? NONE : eventIds;
