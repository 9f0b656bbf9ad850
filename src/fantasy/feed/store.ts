import { IdMap } from '@/kit/id-map';
import { createStore, createWithEqFunction } from '@/kit/state';
import { keepEvent, type WireEvent } from '@/offer/records';
import {
  type EventID,
  FantasyCategories,
  type FantasyCategory,
  FILTER_TIME_IDS,
  type FilterTimeId,
} from '@/vocabulary';
import type { FantasyFilters } from './filters';
import type { FantasyGrid, FantasyItem } from './schemas';

export interface FantasyState {
  /** In the server's order. They stay until another list replaces them. */
  items: IdMap<FantasyItem>;
  /** Of the list that was asked for last; nothing before the first question. */
  category: FantasyCategory | null;
  /** That list has come, be it an empty one. */
  hasList: boolean;
  /** Null until the first one has come. */
  grid: FantasyGrid | null;
  filters: FantasyFilters;
}

interface FantasyActions {
  /** What is held of another category's list shows until its answer. */
  startCategory: (category: FantasyCategory) => void;
  setFantasyEvents: (items: FantasyItem[]) => void;
  addFantasyEvent: (item: FantasyItem) => void;
  updateFantasyEvent: (event: WireEvent) => void;
  removeFantasyEvent: (eventId: EventID) => void;
  setFantasyGrid: (grid: FantasyGrid) => void;
  setFantasyFilter: (timeFilter: FilterTimeId) => void;
  setSelectedCompetitionId: (competitionId: string | null) => void;
  setSearchText: (text: string | null) => void;
  clearFilters: () => void;
}

const NO_FILTERS: FantasyFilters = {
  timeFilter: FILTER_TIME_IDS.ALL,
  selectedCompetitionId: null,
  searchText: null,
};

export const useFantasyStore = createStore<FantasyState & FantasyActions>((set, get) => {
  const changeFilters = (fields: Partial<FantasyFilters>) =>
    set({ filters: { ...get().filters, ...fields } });

  const withItem = (items: IdMap<FantasyItem>, item: FantasyItem) =>
    items.set(item.event.id, keepItem(get().items.get(item.event.id), item));

  return {
    items: IdMap.empty(),
    category: null,
    hasList: false,
    grid: null,
    filters: NO_FILTERS,

    startCategory(category) {
      if (category === get().category) return;
      const { items } = get();
      const others = items.values().filter((item) => !isOf(category, item));
      set({
        category,
        hasList: false,
        items: items.deleteAll(others.map(({ event }) => event.id)),
      });
    },
    setFantasyEvents(list) {
      // The answer for the screen before may come after the next question.
      const listed = list.filter((item) => isOf(get().category, item));
      if (listed.length === 0 && list.length > 0) return;
      set({ items: listed.reduce(withItem, IdMap.empty<FantasyItem>()), hasList: true });
    },
    addFantasyEvent(item) {
      if (isOf(get().category, item)) set({ items: withItem(get().items, item) });
    },
    updateFantasyEvent: (event) =>
      set({ items: get().items.update(event.id, (held) => keepItem(held, { ...held, event })) }),
    removeFantasyEvent: (eventId) => set({ items: get().items.delete(eventId) }),
    setFantasyGrid: (grid) => set({ grid }),

    setFantasyFilter: (timeFilter) => changeFilters({ timeFilter }),
    setSelectedCompetitionId: (selectedCompetitionId) => changeFilters({ selectedCompetitionId }),
    setSearchText: (searchText) => changeFilters({ searchText }),
    clearFilters: () => set({ filters: NO_FILTERS }),
  };
});

export const useFantasyStoreWithEq = createWithEqFunction(useFantasyStore);

const isOf = (asked: FantasyCategory | null, { category }: FantasyItem) =>
  !asked || asked === FantasyCategories.ALL || asked === category;

/**
 * The feed sends whole events. What says the same stays the same object, and does not render again.
 */
function keepItem(held: FantasyItem | undefined, next: FantasyItem): FantasyItem {
  if (held?.category !== next.category) return next;
  const event = keepEvent(held.event, next.event);
  return event === held.event ? held : { ...held, event };
}
