import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { useSessionKey } from './useSessionKey';
import { useUserQueryError, type QueryErrorHandling } from './useUserQueryError';

/** A paged query of the customer's data. Unlike `useUserQuery` it does not wait for a session. */
export function useUserInfiniteQuery<Page, Data = InfiniteData<Page>, PageParam = unknown>({
  errorCodes,
  onError,
  isToldOnScreen,
  ...options
}: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, PageParam> & QueryErrorHandling) {
  const { sessionKey } = useSessionKey(options.queryKey);
  const query = useInfiniteQuery({ ...options, queryKey: sessionKey });
  useUserQueryError({
    query,
    errorCodes,
    onError,
    isToldOnScreen,
    queryKey: options.queryKey,
  });
  return query;
}
