import { useNotificationQueueStore } from '@/app/popups';
import { OFFER_QUEUE_QUERY_KEY, refetchOffers } from '../model/offerQueries';
import { OFFER_MODAL_KEY } from '../model/vocabulary';

/** The operator needs a moment to award an offer. */
const AWARD_TIME_MS = 10_000;

/** For whatever may earn the customer an offer: looks for one a little later, and lets it pop up. */
export function offerTrigger(delayMs = AWARD_TIME_MS) {
  return setTimeout(async () => {
    await refetchOffers([OFFER_QUEUE_QUERY_KEY]);
    useNotificationQueueStore.getState().resetShown(OFFER_MODAL_KEY);
  }, delayMs);
}
