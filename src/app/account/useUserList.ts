import type { InfiniteData, QueryKey, UseInfiniteQueryOptions } from '@tanstack/react-query';
import { getQueryClient } from '@/kit/query';
import { useFetchMore } from './useFetchMore';
import type { QueryFailureHandling } from './useQueryFailure';
import { useUserInfiniteQuery } from './useUserInfiniteQuery';

interface Page<Entry> {
  /** One that cannot be read is null. */
  entries: (Entry | null)[];
  isLast: boolean;
}

type QueryOptions<Entry> = Omit<
  UseInfiniteQueryOptions<Page<Entry>, Error, InfiniteData<Page<Entry>>, QueryKey, number>,
  'queryFn' | 'initialPageParam' | 'getNextPageParam'
>;

interface ListOptions<Entry>
  extends QueryOptions<Entry>, Pick<QueryFailureHandling, 'failureToast'> {
  /** A page with fewer entries is the last. */
  pageSize: number;
  fetchPage: (offset: number, request: { signal: AbortSignal }) => Promise<(Entry | null)[]>;
  idOf: (entry: Entry) => number;
}

/** The customer's entries of one kind, which the platform gives page by page. */
export function useUserList<Entry>({ pageSize, fetchPage, idOf, ...options }: ListOptions<Entry>) {
  const query = useUserInfiniteQuery({
    ...options,
    async queryFn(request) {
      const entries = await fetchPage(request.pageParam, request);
      return { entries, isLast: entries.length < pageSize };
    },
    initialPageParam: 0,
    getNextPageParam: ({ isLast }, pages) => (isLast ? undefined : entriesOf(pages).length),
  });
  return {
    entries: joinPages(query.data?.pages ?? [], idOf),
    fetchMore: useFetchMore(query),
    query,
  };
}

/**
 * Takes an entry that has left the platform's lists out of those that are loaded. The next page
 * begins one place earlier then, and skips nothing.
 */
export function leaveOutOfUserLists<Entry>(queryKey: QueryKey, isGone: (entry: Entry) => boolean) {
  const client = getQueryClient();
  client.setQueriesData<InfiniteData<Page<Entry>>>({ queryKey }, (list) => {
    const isLeft = (entry: Entry | null) => entry === null || !isGone(entry);
    return (
      list && {
        ...list,
        pages: list.pages.map((page) => ({ ...page, entries: page.entries.filter(isLeft) })),
      }
    );
  });
  // A page on its way would bring the entry back, and begin one place too far: it is asked for anew.
  for (const query of client.getQueryCache().findAll({ queryKey, fetchStatus: 'fetching' })) {
    const meta = query.state.fetchMeta ?? undefined;
    query.fetch(undefined, { cancelRefetch: true, meta }).catch(() => {});
  }
}

const entriesOf = <Entry>(pages: readonly Page<Entry>[]) => pages.flatMap(({ entries }) => entries);

/**
 * All pages as one list. An entry that is added while they are read pushes another one on to the
 * next page, so that it comes twice.
 */
function joinPages<Entry>(pages: readonly Page<Entry>[], idOf: (entry: Entry) => number): Entry[] {
  const entries = entriesOf(pages).filter((entry) => entry !== null);
  return [...new Map(entries.map((entry) => [idOf(entry), entry])).values()];
}
