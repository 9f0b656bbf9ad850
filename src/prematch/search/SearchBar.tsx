/*
 * Runs the event search from a text box and keeps its state in the shared search store. A search
 * clears the old results, records the text, ends the idle state and then sends the query, while
 * clearing the box returns to idle. Both take the list to its top.
 */
import { useState } from 'react';
import { useSearch, useSearchResultsStore } from '@/offer/search';
import { SearchInput } from '@/ui/input';
import { usePrematchList } from '../list/PrematchListProvider';
import { searchResultsIsIdleSelector } from './selectors';
import { useSpokenOutcome } from './useSpokenOutcome';

/** Switches the sports screen to the events that match a text, and back. */
export function SearchBar() {
  const list = usePrematchList();
  const findEvents = useSearch();
  const isIdle = useSearchResultsStore(searchResultsIsIdleSelector);
  // The search goes on when this box unmounts.
  const [initialText] = useState(() => useSearchResultsStore.getState().searchText);

  useSpokenOutcome();

  function search(text: string) {
    const { setIsIdle, setSearchText, clearSearchResults } = useSearchResultsStore.getState();
    clearSearchResults();
    setSearchText(text);
    setIsIdle(false);
    findEvents(text);
    list?.scrollToTop();
  }

  function clear() {
    const { setIsIdle, setSearchText } = useSearchResultsStore.getState();
    setIsIdle(true);
    // A box that mounts later takes its first text from the store, so the old text must not stay
    // there.
    setSearchText('');
    list?.scrollToTop();
  }

  return (
    <SearchInput
      initialSearchQuery={initialText}
      showClearButton={!isIdle}
      onSearch={search}
      onClear={clear}
    />
  );
}
