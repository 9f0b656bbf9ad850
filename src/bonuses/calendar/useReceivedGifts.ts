import { useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { featureSelector, FEATURES, useFeaturesStore } from '@/app/flags';
import { joinPages } from '../lists/offerPages';
import { fetchOfferQueryFn } from '../model/fetchOffers';
import { CALENDAR_OFFERS_QUERY_KEY } from '../model/offerQueries';
import { findGifts } from './christmasOffers';

/** The gifts among the customer's latest offers: ten of each kind that are active, ten past ones. */
export function useReceivedGifts({ enabled = true } = {}) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const fragment = useFeaturesStore(featureSelector(FEATURES.CALENDAR_OFFER_NAME));
  const { data, isLoading, isLoadingError, refetch } = useUserQuery({
    queryKey: [CALENDAR_OFFERS_QUERY_KEY],
    queryFn: fetchReceivedOffers,
    // The home page asks for them too, and the calendar itself says when it has none to show.
    failureToast: 'never',
    enabled: enabled && isSignedIn,
  });
  return {
    activeGifts: findGifts(data?.active ?? [], fragment),
    pastGifts: findGifts(data?.history ?? [], fragment),
    /** Until then an empty list says nothing. */
    isKnown: data !== undefined,
    isLoading,
    isLoadingError,
    refetch,
  };
}

async function fetchReceivedOffers() {
  const [active, past] = await Promise.all([
    fetchOfferQueryFn('ACTIVE'),
    fetchOfferQueryFn('HISTORY'),
  ]);
  return { active: joinPages([active]).active, history: joinPages([past]).history };
}
