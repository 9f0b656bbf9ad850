import { useState } from 'react';
import { translate } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { useSearch, useSearchResultsStore } from '@/offer/search';
import { announce } from '@/platform/announce';
import { SearchInput } from '@/ui/input';
import { usePrematchList } from '../list/PrematchListProvider';
import { searchResultsIdsSelector, searchResultsIsIdleSelector } from './selectors';

/** Switches the sports screen to the events that match a text, and back. */
export function SearchBar() {
  const list = usePrematchList();
  const findEvents = useSearch();
  const isIdle = useSearchResultsStore(searchResultsIsIdleSelector);
  // The search goes on when this box unmounts.
  const [initialText] = useState(() => useSearchResultsStore.getState().searchText);

  useFocusEffect(
    () => useSearchResultsStore.subscribe(({ isLoading }) => isLoading, speakOutcome),
    [],
  );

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

/** Whoever types does not hear that the rows change. A failure speaks for itself. */
function speakOutcome() {
  const outcome = useSearchResultsStore.getState();
  if (outcome.isIdle || outcome.isLoading || outcome.hasFailed) return;
  const { length } = searchResultsIdsSelector(outcome);
  const found = `${translate('sb_sports:searchResults')}: ${length}`;
  announce(length > 0 ? found : translate('sb_sports:noResultsFound'));
}
