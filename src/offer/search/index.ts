export { useFreshResults, useRenderedResult } from './freshResults';
export { useSearchResultsStore, type SearchResultsState } from './searchResultsStore';
export { useSearch } from './useSearch';
