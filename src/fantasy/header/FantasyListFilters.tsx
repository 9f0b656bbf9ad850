import { FilterTabs } from '@/event-items';
import { useFocusEffect } from '@/kit/focus';
import { Box } from '@/kit/ui';
import { fantasyTimeFilterSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';

/** The time filters of a category's list. Leaving their screen clears league and search too. */
export function FantasyListFilters() {
  const timeFilter = useFantasyStore(fantasyTimeFilterSelector);
  const setFantasyFilter = useFantasyStore((state) => state.setFantasyFilter);
  useFocusEffect(() => () => useFantasyStore.getState().clearFilters(), []);

  return (
    <Box className="bg-base-800 p-2">
      <FilterTabs currentFilter={timeFilter} onChange={setFantasyFilter} />
    </Box>
  );
}
