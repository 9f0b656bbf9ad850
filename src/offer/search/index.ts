export { useSearchResultsStore, type SearchResultsState } from './searchResultsStore';
export { useSearch } from './useSearch';
