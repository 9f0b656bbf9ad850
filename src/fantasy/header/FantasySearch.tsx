/*
 * Binds the search input to the store: what it reports through onSearch becomes searchText, and
 * clearing writes null, so each place that shows this field starts from the same text.
 */
import { SearchInput } from '@/ui/input';
import { fantasySearchTextSelector } from '../feed/selectors';
import { useFantasyStore } from '../feed/store';

/** Shows the text that narrows the list, wherever it was typed. */
export function FantasySearch(props: { autoFocus?: boolean }) {
  const searchText = useFantasyStore(fantasySearchTextSelector);
  const setSearchText = useFantasyStore((state) => state.setSearchText);
  return (
    <SearchInput
      {...props}
      testID="search-bar"
      initialSearchQuery={searchText}
      showClearButton={searchText !== ''}
      onSearch={setSearchText}
      onClear={() => setSearchText(null)}
      style={{ height: 40 }}
    />
  );
}
