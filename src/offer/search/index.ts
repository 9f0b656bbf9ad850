export { useFreshResults, useRenderedResult } from './freshResults';
export {
  useSearchResultsStore,
  useSearchResultsStoreWithEq,
  type SearchResultsState,
} from './searchResultsStore';
export { useSearch } from './useSearch';
