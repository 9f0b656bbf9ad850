import { type ComponentProps, useEffect } from 'react';
import { BadgeTabs } from '@/ui/tabs';
import { FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';
import {
  filtersSelectedFilterSelector,
  filtersTabsSelector,
  useFiltersStore,
  useFiltersStoreWithEq,
} from './filtersStore';

interface Props extends Partial<Omit<ComponentProps<typeof BadgeTabs>, 'onChange'>> {
  /** With `onChange`, for a list that keeps its own choice. */
  currentFilter?: FilterTimeId;
  onChange?: (id: FilterTimeId) => void;
  /** Chosen when the tabs appear. */
  initialFilter?: FilterTimeId;
  /** The choice is taken back when the tabs go. */
  resetToMainOnStart?: boolean;
}

/** The pills that narrow a list by the start of its events. */
export function FilterTabs({
  currentFilter,
  onChange,
  initialFilter,
  resetToMainOnStart,
  ...props
}: Props) {
  const tabs = useFiltersStoreWithEq(filtersTabsSelector);
  const selectedFilter = useFiltersStore(filtersSelectedFilterSelector);
  const { selectFilter, resetBasicFilters } = useFiltersStore.getState();
  const change = onChange ?? selectFilter;

  useEffect(() => {
    if (initialFilter && initialFilter !== useFiltersStore.getState().selectedFilter) {
      change(initialFilter);
    }
  }, [initialFilter, change]);

  useEffect(() => {
    if (!resetToMainOnStart) return undefined;
    return () => (onChange ? onChange(FILTER_TIME_IDS.ALL) : resetBasicFilters());
  }, [resetToMainOnStart, onChange, resetBasicFilters]);

  function press(pressedId: string) {
    const tab = tabs.find(({ id }) => id === pressedId);
    if (tab) change(tab.id);
  }

  return (
    <BadgeTabs
      testID="filter-tabs"
      variant="outlined"
      size="sm"
      tabs={tabs}
      activeTabId={currentFilter ?? selectedFilter}
      onChange={press}
      {...props}
    />
  );
}
