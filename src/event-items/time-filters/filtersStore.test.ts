import { filtersFeatureSportTabsSelector, useFiltersStore } from './filtersStore';

test("a reset falls back to the featured sport's choice while that sport has filters", () => {
  const filters = useFiltersStore.getState();
  const resetFrom1h = () => {
    filters.selectFilter('1h');
    filters.resetBasicFilters();
    return useFiltersStore.getState().selectedFilter;
  };
  expect(resetFrom1h()).toBe('allTime');

  filters.setFeatureSportFilters();
  expect(filtersFeatureSportTabsSelector(useFiltersStore.getState())).toEqual([
    { id: 'allTime', title: 'sb_base:allTime' },
    { id: 'today', title: 'sb_base:today' },
  ]);
  filters.selectFeatureSportFilter('today');
  expect(resetFrom1h()).toBe('today');

  filters.deleteFeatureSportFilters();
  expect(useFiltersStore.getState().selectedFilter).toBe('allTime');
  expect(resetFrom1h()).toBe('allTime');
});
