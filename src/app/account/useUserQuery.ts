import {
  useQuery,
  type DistributiveOmit,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';
import { type QueryFailureHandling, useQueryFailure } from './useQueryFailure';
import { useSessionKey } from './useSessionKey';

export type UserQueryOptions<Answer, Data = Answer> = UseQueryOptions<Answer, Error, Data> &
  QueryFailureHandling;

/** A query of the signed-in customer's data. It waits for a session unless `enabled` is given. */
export function useUserQuery<Answer, Data = Answer>({
  errorCodes,
  failureToast,
  ...options
}: UserQueryOptions<Answer, Data>): DistributiveOmit<UseQueryResult<Data>, 'error'> {
  const { sessionKey, hasSession } = useSessionKey(options.queryKey);
  const query = useQuery({
    ...options,
    queryKey: sessionKey,
    enabled: options.enabled ?? hasSession,
  });
  useQueryFailure({ query, queryKey: options.queryKey, errorCodes, failureToast });

  // Not copied: the cache renders a caller again only for the fields that were read from this object.
  return query;
}
