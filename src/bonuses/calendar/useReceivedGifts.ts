import { useUserQuery } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { featureSelector, FEATURES, useFeaturesStore } from '@/app/flags';
import { fetchOfferQueryFn } from '../model/fetchOffers';
import {
  CALENDAR_ACTIVE_OFFERS_QUERY_KEY,
  CALENDAR_HISTORY_OFFERS_QUERY_KEY,
} from '../model/offerQueries';
import { findGifts } from './christmasOffers';

/** The gifts among the customer's latest offers: ten of each kind that are active, ten past ones. */
export function useReceivedGifts({ enabled = true } = {}) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const fragment = useFeaturesStore(featureSelector(FEATURES.CALENDAR_OFFER_NAME));
  const active = useUserQuery({
    queryKey: [CALENDAR_ACTIVE_OFFERS_QUERY_KEY],
    queryFn: async () => (await fetchOfferQueryFn('ACTIVE')).active,
    enabled: enabled && isSignedIn,
  });
  const history = useUserQuery({
    queryKey: [CALENDAR_HISTORY_OFFERS_QUERY_KEY],
    queryFn: async () => (await fetchOfferQueryFn('HISTORY')).history,
    enabled: enabled && isSignedIn,
  });
  return {
    activeGifts: findGifts(active.data ?? [], fragment),
    pastGifts: findGifts(history.data ?? [], fragment),
    isLoading: active.isLoading || history.isLoading,
  };
}
