import { FilterTabs } from '@/event-items';
import { sportHierarchyFiltersSelector, useSportHierarchyStore } from '@/hierarchy';
import type { FilterTimeId } from '@/vocabulary';

export const usePrematchFilter = () =>
  useSportHierarchyStore(sportHierarchyFiltersSelector('prematch'));

const changeFilter = (id: FilterTimeId) =>
  useSportHierarchyStore.getState().changeFilters(id, 'prematch');

/** The time filter that all prematch screens share. */
export function PrematchFilters() {
  return <FilterTabs scrollEnabled currentFilter={usePrematchFilter()} onChange={changeFilter} />;
}
