import { createStore, createWithEqFunction } from '@/kit/state';
import { FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';

const { ALL, ONE_HOUR, THREE_HOURS, SIX_HOURS, TODAY } = FILTER_TIME_IDS;

interface FiltersState {
  filters: readonly FilterTimeId[];
  selectedFilter: FilterTimeId;
  selectFilter: (id: FilterTimeId) => void;
}

/** The chosen time window of the lists that keep none of their own. Every launch starts with all. */
export const useFiltersStore = createStore<FiltersState>((set) => ({
  filters: [ALL, ONE_HOUR, THREE_HOURS, SIX_HOURS, TODAY],
  selectedFilter: ALL,
  selectFilter: (selectedFilter) => set({ selectedFilter }),
}));

export const useFiltersStoreWithEq = createWithEqFunction(useFiltersStore);

export const filtersSelectedFilterSelector = (state: FiltersState) => state.selectedFilter;

/** @public */
export const filtersSelectedIsAllSelector = (state: FiltersState) => state.selectedFilter === ALL;

export const filtersTabsSelector = (state: FiltersState) =>
  state.filters.map((id) => ({ id, title: `sb_base:${id}` }));
