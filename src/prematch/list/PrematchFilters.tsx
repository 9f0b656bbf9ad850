/*
 * Ties the time filter tabs to the prematch filter in the hierarchy store, which
 * `usePrematchFilter` reads back. A change scrolls the list if asked to, stores the new filter and
 * then tells the caller.
 */
import { FilterTabs } from '@/event-items';
import { sportHierarchyFiltersSelector, useSportHierarchyStore } from '@/hierarchy';
import type { FilterTimeId } from '@/vocabulary';
import { usePrematchList } from './PrematchListProvider';

export const usePrematchFilter = () =>
  useSportHierarchyStore(sportHierarchyFiltersSelector('prematch'));

interface Props {
  /** Takes the list back to its top. */
  scrollOnClick?: boolean;
  onChange?: (id: FilterTimeId) => void;
}

/** The time filter that all prematch screens share. */
export function PrematchFilters({ scrollOnClick, onChange }: Props) {
  const list = usePrematchList();

  function change(id: FilterTimeId) {
    // With no list provider above, the filter still changes, just without a scroll.
    if (scrollOnClick) list?.scrollToTop();
    useSportHierarchyStore.getState().changeFilters(id, 'prematch');
    onChange?.(id);
  }

  return <FilterTabs scrollEnabled currentFilter={usePrematchFilter()} onChange={change} />;
}
