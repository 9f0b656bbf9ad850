import type { InvalidateOptions } from '@tanstack/react-query';
import type { z } from 'zod';
import { askAccount, useUserQuery, X_ODDS_SESSION } from '@/app/account';
import { getQueryClient } from '@/kit/query';
import { LimitsAnswer, type LimitItem } from './limitRecords';

export const LIMITS_DATA_KEY = 'limits';

const NO_LIMITS: LimitItem[] = [];

/**
 * The customer's limits. A sign-up passes the token of the customer it has just created, whose
 * session is not stored yet.
 */
export function useLimitsData(sessionToken?: string) {
  const { data, isPending, isLoadingError, isFetched, refetch } = useUserQuery({
    queryKey: [LIMITS_DATA_KEY, sessionToken],
    enabled: true,
    staleTime: Infinity,
    // What is shown stays, and the next visit asks again: nobody waits for a refresh.
    failureToast: 'with-reason',
    queryFn: () => {
      const headers = sessionToken ? { [X_ODDS_SESSION]: sessionToken } : undefined;
      return askAccount('/customer/limits', LimitsAnswer, { headers });
    },
  });
  return {
    isLoading: isPending,
    isLoadingError,
    refetch,
    /** An answer or a failure has come. Unlike `isLoading` it stays so during a later attempt. */
    isFetched,
    data: data?.data ?? NO_LIMITS,
    isLimitsSet: data?.isLimitsSet ?? false,
  };
}

export function refreshLimits(options?: InvalidateOptions): Promise<void> {
  return getQueryClient().invalidateQueries({ queryKey: [LIMITS_DATA_KEY] }, options);
}

/** Whether the customer can have seen them. */
export function areLimitsLoaded(sessionToken?: string): boolean {
  const queryKey = [LIMITS_DATA_KEY, sessionToken];
  const limits = getQueryClient().getQueryData<z.infer<typeof LimitsAnswer>>(queryKey);
  return Boolean(limits?.data.length);
}
