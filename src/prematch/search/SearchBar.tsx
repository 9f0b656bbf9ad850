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

  // A search outlives the box and its text, and must still have its way out.
  return <SearchInput showClearButton={!isIdle} onSearch={search} onClear={clear} />;
}
