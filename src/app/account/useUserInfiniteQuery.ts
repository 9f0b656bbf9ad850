import {
  useInfiniteQuery,
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { useSessionKey } from './useSessionKey';
import { useUserQueryError, type ErrorHandling } from './useUserQueryError';

/** A paged query of the customer's data. Unlike `useUserQuery` it does not wait for a session. */
export function useUserInfiniteQuery<Page, Data = InfiniteData<Page>, PageParam = unknown>({
  errorCodes,
  onError,
  ...options
}: UseInfiniteQueryOptions<Page, Error, Data, QueryKey, PageParam> & ErrorHandling) {
  const { sessionKey } = useSessionKey(options.queryKey);
  const query = useInfiniteQuery({ ...options, queryKey: sessionKey });
  useUserQueryError({ error: query.error, errorCodes, onError, queryKey: options.queryKey });
  return query;
}
