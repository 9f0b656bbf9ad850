import type { InvalidateOptions } from '@tanstack/react-query';
import { askAccount, useUserQuery } from '@/app/account';
import { customerIdSelector, isSignedInSelector, useAuthStore } from '@/app/auth';
import { recordByRecord } from '@/kit/data';
import { getQueryClient } from '@/kit/query';
import { useRefreshOnVisit } from '@/kit/useRefreshOnVisit';
import { KycResponse, type KycRecord } from './kycRecord';

const KYC_DATA_KEY = 'kyc';

const Answer = recordByRecord(KycResponse, { mustKeepSome: false });

/**
 * How far the signed-in customer's identity check has come. Without a record, every flag is absent.
 * `isLoading` ends with the first answer or failure and does not come back with a later attempt.
 */
export function useKycData(): Partial<KycRecord> & {
  isLoading: boolean;
  isLoadingError: boolean;
} {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const customerId = useAuthStore(customerIdSelector);
  const { data, isFetched, isLoadingError } = useUserQuery({
    queryKey: [KYC_DATA_KEY],
    failureToast: 'never',
    queryFn: () => askAccount('/customer/account/kyc/verification', Answer),
    enabled: isSignedIn,
    // A new session of the same customer goes on with the record that is held.
    placeholderData: (held) => (held?.customerId === customerId ? held : undefined),
  });
  return { isLoading: isSignedIn && !data && !isFetched, isLoadingError, ...data };
}

/** Until what the caller waits for is proven, asks again at each visit: the proof comes from elsewhere. */
export const useKycRefresh = (isProven: boolean) => useRefreshOnVisit(refreshKycData, !isProven);

export function refreshKycData(options?: InvalidateOptions) {
  return getQueryClient().invalidateQueries({ queryKey: [KYC_DATA_KEY] }, options);
}
