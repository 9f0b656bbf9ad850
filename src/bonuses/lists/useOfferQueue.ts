import { useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { fetchOfferQueryFn } from '../model/fetchOffers';
import { OFFER_QUEUE_QUERY_KEY } from '../model/offerQueries';
import { joinPages } from './offerPages';

/** The offers that wait for the customer: the first ten bonuses, then the first ten free bets. */
export function useOfferQueue({ enabled = true } = {}) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  return useUserQuery({
    queryKey: [OFFER_QUEUE_QUERY_KEY],
    queryFn: async () => joinPages([await fetchOfferQueryFn('QUEUE')]).queue,
    failureToast: 'never',
    enabled: enabled && isSignedIn,
  });
}
