/*
 * Loads the offers of one tab in pages and joins them into lists. The tab becomes a status that is
 * part of the query key, so each status has its own cache. Only the queue passes the calendar's
 * filter, and potentialWin sums what is left of the pages loaded so far.
 */
import { useFetchMore, useUserInfiniteQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useCalendarOfferVisibility } from '../calendar/useCalendarOfferVisibility';
import { fetchOfferQueryFn, OFFER_ITEMS_PER_PAGE } from '../model/fetchOffers';
import { OFFER_QUERY_KEY } from '../model/offerQueries';
import { OFFER_STATUS_FILTERS, type OfferTab } from '../model/vocabulary';
import { hasNextPage, joinPages, sumOffers } from './offerPages';

/** The customer's offers of one tab, page by page. */
export function useOffer({ activeTab }: { activeTab: OfferTab }) {
  const status = OFFER_STATUS_FILTERS[activeTab];
  const isSignedIn = useAuthStore(isSignedInSelector);
  const { filterVisibleOffers } = useCalendarOfferVisibility();

  const query = useUserInfiniteQuery({
    queryKey: [OFFER_QUERY_KEY, status],
    // The page parameter is an index, the request wants an offset: page 2 starts at 20.
    queryFn: ({ pageParam }) => fetchOfferQueryFn(status, pageParam * OFFER_ITEMS_PER_PAGE),
    initialPageParam: 0,
    // The number of loaded pages is the index of the next; undefined ends the list.
    getNextPageParam: (lastPage, pages) =>
      hasNextPage(lastPage, activeTab) ? pages.length : undefined,
    select: ({ pages }) => joinPages(pages),
    errorCodes: () => ({ default: 'vm_common:account.bonuses.toast.bonusError' }),
    failureToast: 'once-loaded',
    enabled: isSignedIn,
  });

  const { queue = [], active = [], history = [] } = query.data ?? {};
  const visibleQueue = filterVisibleOffers(queue);

  return {
    queue: visibleQueue,
    active,
    history,
    potentialWin: sumOffers(visibleQueue),
    isLoading: query.isPending,
    isLoadingError: query.isLoadingError,
    refetch: query.refetch,
    fetchMore: useFetchMore(query),
  };
}
