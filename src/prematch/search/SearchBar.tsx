import { useState } from 'react';
import { useSystemBackHandler } from '@/kit/useSystemBackHandler';
import { useSearch, useSearchResultsStore } from '@/offer/search';
import { SearchInput } from '@/ui/input';
import { usePrematchList } from '../list/PrematchListProvider';
import { searchResultsIsIdleSelector } from './selectors';

/** Switches the sports screen to the events that match a text, and back. */
export function SearchBar() {
  const list = usePrematchList();
  const findEvents = useSearch();
  const isIdle = useSearchResultsStore(searchResultsIsIdleSelector);
  const [searchesLeft, setSearchesLeft] = useState(0);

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

  function leave() {
    clear();
    // A new box is empty.
    setSearchesLeft(searchesLeft + 1);
  }

  // A search outlives the box and its text, and must still have its way out.
  return (
    <>
      {!isIdle && <BackKey onPress={leave} />}
      <SearchInput key={searchesLeft} showClearButton={!isIdle} onSearch={search} onClear={clear} />
    </>
  );
}

function BackKey({ onPress }: { onPress: () => void }) {
  useSystemBackHandler({ callback: onPress });
  return null;
}
