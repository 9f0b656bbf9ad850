import { createStore, createWithEqFunction } from '@/kit/state';
import { FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';

const { ALL, ONE_HOUR, THREE_HOURS, SIX_HOURS, TODAY } = FILTER_TIME_IDS;

const basicFilters: readonly FilterTimeId[] = [ALL, ONE_HOUR, THREE_HOURS, SIX_HOURS, TODAY];

/** For a list of today's events alone. @public */
export const todayFilters: readonly FilterTimeId[] = [TODAY, ONE_HOUR, THREE_HOURS, SIX_HOURS];

const featureSportFilters: readonly FilterTimeId[] = [ALL, TODAY];

interface Filters {
  filters: readonly FilterTimeId[];
  selectedFilter: FilterTimeId;
  /** The shorter list of a featured sport. Empty while none is shown. */
  featureSportFilters: readonly FilterTimeId[];
  selectedFeatureSportFilter: FilterTimeId;
}

interface FiltersState extends Filters {
  selectFilter: (id: FilterTimeId) => void;
  /** Back to all events, or to what is chosen for the featured sport. */
  resetBasicFilters: () => void;
  selectFeatureSportFilter: (id: FilterTimeId) => void;
  setFeatureSportFilters: () => void;
  deleteFeatureSportFilters: () => void;
}

const initialState: Filters = {
  filters: basicFilters,
  selectedFilter: ALL,
  featureSportFilters: [],
  selectedFeatureSportFilter: ALL,
};

/** The chosen time window of the lists that keep none of their own. Every launch starts with all. */
export const useFiltersStore = createStore<FiltersState>((set, get) => ({
  ...initialState,
  selectFilter: (selectedFilter) => set({ selectedFilter }),
  resetBasicFilters() {
    const { featureSportFilters: ids, selectedFeatureSportFilter } = get();
    set({ selectedFilter: ids.length > 0 ? selectedFeatureSportFilter : ALL });
  },
  selectFeatureSportFilter: (id) => set({ selectedFeatureSportFilter: id }),
  setFeatureSportFilters: () =>
    set({ featureSportFilters, selectedFilter: ALL, selectedFeatureSportFilter: ALL }),
  deleteFeatureSportFilters: () => set(initialState),
}));

export const useFiltersStoreWithEq = createWithEqFunction(useFiltersStore);

export const filtersSelectedFilterSelector = (state: Filters) => state.selectedFilter;

/** @public */
export const filtersSelectedIsAllSelector = (state: Filters) => state.selectedFilter === ALL;

/** @public */
export const filtersSelectedFeatureSportFilterSelector = (state: Filters) =>
  state.selectedFeatureSportFilter;

export const filtersTabsSelector = (state: Filters) => tabsOf(state.filters);

/** @public */
export const filtersFeatureSportTabsSelector = (state: Filters) =>
  tabsOf(state.featureSportFilters);

const tabsOf = (ids: readonly FilterTimeId[]) => ids.map((id) => ({ id, title: `sb_base:${id}` }));
