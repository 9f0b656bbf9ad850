import {
  useQuery,
  type DistributiveOmit,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';
import { useSessionKey } from './useSessionKey';
import { useUserQueryError, type QueryErrorHandling } from './useUserQueryError';

export type UserQueryOptions<Answer, Data = Answer> = UseQueryOptions<Answer, Error, Data> &
  QueryErrorHandling;

/** A query of the signed-in customer's data. It waits for a session unless `enabled` is given. */
export function useUserQuery<Answer, Data = Answer>({
  errorCodes,
  onError,
  isToldOnScreen,
  isBackground,
  ...options
}: UserQueryOptions<Answer, Data>): DistributiveOmit<UseQueryResult<Data>, 'error'> {
  const { sessionKey, hasSession } = useSessionKey(options.queryKey);
  const query = useQuery({
    ...options,
    queryKey: sessionKey,
    enabled: options.enabled ?? hasSession,
  });
  useUserQueryError({
    query,
    errorCodes,
    onError,
    isToldOnScreen,
    isBackground,
    queryKey: options.queryKey,
  });

  // Not copied: the cache renders a caller again only for the fields that were read from this object.
  return query;
}
