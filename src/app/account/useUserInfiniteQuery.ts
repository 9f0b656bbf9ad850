import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { isLongList } from '@/kit/query';
import { type QueryFailureHandling, useQueryFailure } from './useQueryFailure';
import { useSessionKey } from './useSessionKey';

/** A paged query of the customer's data. Unlike `useUserQuery` it does not wait for a session. */
export function useUserInfiniteQuery<Page, Data = InfiniteData<Page>, PageParam = unknown>({
  errorCodes,
  failureToast,
  ...options
}: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, PageParam> & QueryFailureHandling) {
  const { sessionKey } = useSessionKey(options.queryKey);
  const query = useInfiniteQuery({
    ...options,
    queryKey: sessionKey,
    // Whoever has scrolled far would wait for every page before the next.
    refetchOnReconnect: (list) => !isLongList(list),
  });
  useQueryFailure({ query, queryKey: options.queryKey, errorCodes, failureToast });
  return query;
}
