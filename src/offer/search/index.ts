export {
  useSearchResultsStore,
  useSearchResultsStoreWithEq,
  type SearchResultsState,
} from './searchResultsStore';
export { useSearch } from './useSearch';
