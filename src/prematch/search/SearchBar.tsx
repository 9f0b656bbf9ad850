import { useSearch, useSearchResultsStore } from '@/offer/search';
import { SearchInput } from '@/ui/input';
import { usePrematchList } from '../list/PrematchListProvider';
import { searchResultsIsIdleSelector } from './selectors';

/** Switches the sports screen to the events that match a text, and back. */
export function SearchBar() {
  const list = usePrematchList();
  const findEvents = useSearch();
  const isIdle = useSearchResultsStore(searchResultsIsIdleSelector);

  function search(text: string) {
    const { setIsIdle, clearSearchResults } = useSearchResultsStore.getState();
    clearSearchResults();
    setIsIdle(false);
    findEvents(text);
    list?.scrollToTop();
  }

  function clear() {
    useSearchResultsStore.getState().setIsIdle(true);
    list?.scrollToTop();
  }

  // The search goes on when this box unmounts and loses its text, so there must be a button that
  // ends it.
  return <SearchInput showClearButton={!isIdle} onSearch={search} onClear={clear} />;
}
