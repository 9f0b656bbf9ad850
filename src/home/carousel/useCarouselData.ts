import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useHasLasted } from '@/kit/hooks';
import { isWebApp } from '@/kit/runMode';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import type { EventID } from '@/vocabulary';
import { carouselQuery } from './query';
import { getEventsIdFromCarouselData, isShownTo } from './rules';
import type { Banner } from './schemas';

const NO_BANNERS: Banner[] = [];
const PATIENCE_MS = 1500;

/**
 * The banners that this customer sees now. A bound one waits for its event, and at first the others
 * wait for it a while: it would take the place of one that is just being read or pressed.
 */
export function useCarouselData(isDue: boolean): Banner[] {
  const { data: banners = NO_BANNERS } = useQuery(carouselQuery);
  const isSignedIn = useAuthStore(isSignedInSelector);
  const eventIds = getEventsIdFromCarouselData(banners);
  const heldEventIds = useAppSelector((offer) =>
    eventIds.filter((id) => eventItemSelector(offer, id)),
  );
  const shownWith = (ids: readonly EventID[]) =>
    banners.filter((banner) => isShownTo(banner, { isSignedIn, isWebApp, heldEventIds: ids }));
  const shown = shownWith(heldEventIds);

  const [hasBegun, setHasBegun] = useState(false);
  const isAwaited = shown.length < shownWith(eventIds).length;
  const isLate = useHasLasted(isDue && isAwaited, PATIENCE_MS);
  const isReady = isDue && shown.length > 0 && (!isAwaited || isLate);
  if (isReady && !hasBegun) setHasBegun(true);
  return isReady || hasBegun ? shown : NO_BANNERS;
}
