import { IdMap } from '@/kit/id-map';
import { createStore, createWithEqFunction } from '@/kit/state';
import type { EventID } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';
import { keepEvent } from '../records/keepUnchanged';

export interface SearchResultsState {
  /** No search is under way. */
  isIdle: boolean;
  /** For a search box that mounts while its search is under way. */
  searchText: string;
  /** Some of the found events are still awaited. */
  isLoading: boolean;
  /** Nothing is known of the results: the request failed, or none of the found events came. */
  hasFailed: boolean;
  /** Counts the presses of "try again". */
  retries: number;
  eventIds: readonly EventID[];
  events: IdMap<EventItem>;
  setIsIdle: (isIdle: boolean) => void;
  setSearchText: (searchText: string) => void;
  stopLoading: () => void;
  fail: () => void;
  tryAgain: () => void;
  setEventIds: (eventIds: readonly EventID[]) => void;
  pushEvent: (item: EventItem) => void;
  clearSearchResults: () => void;
}

export const useSearchResultsStore = createStore<SearchResultsState>((set, get) => {
  let expected = new Set<EventID>();

  return {
    isIdle: true,
    searchText: '',
    isLoading: true,
    hasFailed: false,
    retries: 0,
    eventIds: [],
    events: IdMap.empty(),

    setIsIdle: (isIdle) => set({ isIdle }),
    setSearchText: (searchText) => set({ searchText }),
    stopLoading: () => set({ isLoading: false }),
    fail: () => set({ isLoading: false, hasFailed: true }),

    tryAgain() {
      get().clearSearchResults();
      set({ retries: get().retries + 1 });
    },

    setEventIds(eventIds) {
      expected = new Set(eventIds);
      const { events } = get();
      set({ eventIds, events: events.deleteAll(events.keys().filter((id) => !expected.has(id))) });
    },

    pushEvent(item) {
      // The events of an earlier search may still be on their way; they must not be counted.
      if (!expected.has(item.id)) return;
      const events = get().events.set(item.id, keepItem(get().events.get(item.id), item));
      set({ events, isLoading: get().isLoading && events.size < expected.size });
    },

    clearSearchResults() {
      expected = new Set();
      set({ isLoading: true, hasFailed: false, eventIds: [], events: IdMap.empty() });
    },
  };
});

/**
 * The server sends whole events again and again. What has not changed stays the same object, so
 * that nothing renders for it.
 */
function keepItem(held: EventItem | undefined, next: EventItem): EventItem {
  const event = held ? keepEvent(held.event, next.event) : next.event;
  return event === held?.event ? held : { ...next, event };
}

export const useSearchResultsStoreWithEq = createWithEqFunction(useSearchResultsStore);
