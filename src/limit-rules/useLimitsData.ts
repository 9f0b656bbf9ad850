import { UserApiClient, useUserQuery, X_ODDS_SESSION } from '@/app/account';
import { LimitsResponse, type LimitItem } from './limitRecords';

export const LIMITS_DATA_KEY = 'limits';

const NO_LIMITS: LimitItem[] = [];

/**
 * The customer's limits. A sign-up passes the token of the customer it has just created, whose
 * session is not stored yet.
 */
export function useLimitsData(sessionToken?: string) {
  const { data, isLoading } = useUserQuery({
    queryKey: [LIMITS_DATA_KEY, sessionToken],
    enabled: true,
    staleTime: Infinity,
    queryFn: async () => {
      const headers = sessionToken ? { [X_ODDS_SESSION]: sessionToken } : undefined;
      return LimitsResponse.parse((await UserApiClient.get('/customer/limits', { headers })).data);
    },
  });
  return { isLoading, data: data?.data ?? NO_LIMITS, isLimitsSet: data?.isLimitsSet ?? false };
}
