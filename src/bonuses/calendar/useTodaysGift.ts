import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { featureSelector, FEATURES, useFeaturesStore } from '@/app/flags';
import { useClock, useToday } from '@/kit/clock';
import { useWsOffersStore } from '@/session/balance';
import { useOfferQueue } from '../lists/useOfferQueue';
import { useCalendarTodayAction } from './calendarConfig';
import { findGifts, findTodaysGift, isCalendarTodayOpenable } from './christmasOffers';
import { useReceivedGifts } from './useReceivedGifts';

/** What the calendar has in store today: an offer that waits, or else perhaps an action. */
export function useTodaysGift() {
  const today = new Date(useToday());
  const isSignedIn = useAuthStore(isSignedInSelector);
  const fragment = useFeaturesStore(featureSelector(FEATURES.CALENDAR_OFFER_NAME));
  const pushedOffers = useWsOffersStore((state) => state.offers);
  const queue = useOfferQueue();
  const { action, config } = useCalendarTodayAction();
  // An offer leaves the queue when it is received. Of an action only these lists can tell.
  const received = useReceivedGifts({ enabled: action !== undefined });

  const waitingOffers = [...Object.values(pushedOffers).flat(), ...(queue.data ?? [])];
  const waitingGifts = findGifts(waitingOffers, fragment);
  const offer = useClock((now) => findTodaysGift(waitingGifts, now));

  const isOpenable = isCalendarTodayOpenable({
    isSignedIn,
    hasGift: offer !== undefined,
    receivedGifts: [...received.activeGifts, ...received.pastGifts],
    hasAction: action !== undefined,
    now: today,
  });

  // Yesterday's queue says nothing of today's gift.
  const isQueueKnown = queue.dataUpdatedAt >= today.getTime();
  // Without its document there is no action today.
  const isConfigKnown = config.data !== undefined || config.isError;

  return {
    today,
    offer,
    action,
    isOpenable,
    /** It is not known yet whether there is something to open. */
    isLoading:
      isSignedIn &&
      !offer &&
      ((!isQueueKnown && (queue.isFetching || !queue.isError)) ||
        !isConfigKnown ||
        received.isLoading),
    /** It could not be found out. */
    hasFailed: !isOpenable && !isQueueKnown,
    /** For everything that the calendar shows. */
    retry: () => Promise.all([queue.refetch(), config.refetch(), received.refetch()]),
  };
}
