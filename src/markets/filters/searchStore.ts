import { useIsFocused } from '@/kit/focus';
import { createStore } from '@/kit/state';

interface SearchMarketsState {
  searchText: string;
  setSearchText: (text: string) => void;
  clearSearchText: () => void;
}

/** One text for the whole app: it belongs to the search bar of the screen in focus. */
export const useSearchMarketsStore = createStore<SearchMarketsState>((set) => ({
  searchText: '',
  setSearchText: (searchText) => set({ searchText }),
  clearSearchText: () => set({ searchText: '' }),
}));

export const searchTextSelector = (state: SearchMarketsState) => state.searchText;

/** Empty for a screen in the background, which would otherwise lose its place and its open cards. */
export function useMarketSearchText(): string {
  const isFocused = useIsFocused();
  return useSearchMarketsStore((state) => (isFocused ? state.searchText : ''));
}
