import { useQuery } from '@tanstack/react-query';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { isWebApp } from '@/kit/runMode';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { carouselQuery } from './query';
import { getEventsIdFromCarouselData, isShownTo } from './rules';
import type { Banner } from './schemas';

const NO_BANNERS: Banner[] = [];

/** The banners that this customer sees now. A bound one waits for its event. */
export function useCarouselData(): Banner[] {
  const { data: banners = NO_BANNERS } = useQuery(carouselQuery);
  const isSignedIn = useAuthStore(isSignedInSelector);
  const eventIds = getEventsIdFromCarouselData(banners);
  const heldEventIds = useAppSelector((offer) =>
    eventIds.filter((id) => eventItemSelector(offer, id)),
  );
  return banners.filter((banner) => isShownTo(banner, { isSignedIn, isWebApp, heldEventIds }));
}
