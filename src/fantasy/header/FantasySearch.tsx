import { SearchInput } from '@/ui/input';
import { fantasyIsSearchTextSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';

/** Closing it keeps the filter, so it can clear one that its own box does not show. */
export function FantasySearch(props: { autoFocus?: boolean; initialSearchQuery?: string }) {
  const isFiltering = useFantasyStore(fantasyIsSearchTextSelector);
  const setSearchText = useFantasyStore((state) => state.setSearchText);
  return (
    <SearchInput
      {...props}
      testID="search-bar"
      showClearButton={isFiltering}
      onSearch={setSearchText}
      onClear={() => setSearchText(null)}
      style={{ height: 40 }}
    />
  );
}
