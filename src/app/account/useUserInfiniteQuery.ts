import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { type QueryFailureHandling, useQueryFailure } from './useQueryFailure';
import { useSessionKey } from './useSessionKey';

/** A paged query of the customer's data. Unlike `useUserQuery` it does not wait for a session. */
export function useUserInfiniteQuery<Page, Data = InfiniteData<Page>, PageParam = unknown>({
  errorCodes,
  failureToast,
  ...options
}: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, PageParam> & QueryFailureHandling) {
  const { sessionKey } = useSessionKey(options.queryKey);
  const query = useInfiniteQuery({ ...options, queryKey: sessionKey });
  useQueryFailure({ query, queryKey: options.queryKey, errorCodes, failureToast });
  return query;
}
