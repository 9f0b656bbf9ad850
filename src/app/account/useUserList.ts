import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from '@tanstack/react-query';
import { useFetchMore } from './useFetchMore';
import type { QueryFailureHandling } from './useQueryFailure';
import { useUserInfiniteQuery } from './useUserInfiniteQuery';

/** An entry that cannot be read is null. */
type Page<Entry> = (Entry | null)[];

type QueryOptions<Entry> = Omit<
  UseInfiniteQueryOptions<Page<Entry>, Error, InfiniteData<Page<Entry>>, QueryKey, number>,
  'queryFn' | 'initialPageParam' | 'getNextPageParam'
>;

interface ListOptions<Entry>
  extends QueryOptions<Entry>, Pick<QueryFailureHandling, 'failureToast'> {
  /** A page with fewer entries is the last. */
  pageSize: number;
  fetchPage: (offset: number, request: { signal: AbortSignal }) => Promise<Page<Entry>>;
  idOf: (entry: Entry) => number;
}

/** The customer's entries of one kind, which the platform gives page by page. */
export function useUserList<Entry>({ pageSize, fetchPage, idOf, ...options }: ListOptions<Entry>) {
  const query = useUserInfiniteQuery({
    ...options,
    queryFn: (request) => fetchPage(request.pageParam * pageSize, request),
    initialPageParam: 0,
    getNextPageParam: (lastPage, pages) => (lastPage.length < pageSize ? undefined : pages.length),
  });
  return {
    entries: joinPages(query.data?.pages ?? [], idOf),
    fetchMore: useFetchMore(query),
    query,
  };
}

/**
 * All pages as one list. An entry that is added while they are read pushes another one on to the
 * next page, so that it comes twice.
 */
function joinPages<Entry>(pages: readonly Page<Entry>[], idOf: (entry: Entry) => number): Entry[] {
  const entries = pages.flat().filter((entry) => entry !== null);
  return [...new Map(entries.map((entry) => [idOf(entry), entry])).values()];
}
