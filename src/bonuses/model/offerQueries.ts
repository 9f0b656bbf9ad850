import { tokenSelector, useAuthStore } from '@/app/auth';
import { ACTIVE_FREEBETS_KEY } from '@/betslip/model';
import { getQueryClient } from '@/kit/query';

export const OFFER_QUERY_KEY = 'offer';
export const OFFER_QUEUE_QUERY_KEY = 'offer_queue';
export const CALENDAR_OFFERS_QUERY_KEY = 'calendar_offers';

/** Everything that a started or cancelled offer changes; the slip's free bet too. */
const OFFER_KEYS = [
  OFFER_QUERY_KEY,
  OFFER_QUEUE_QUERY_KEY,
  CALENDAR_OFFERS_QUERY_KEY,
  ACTIVE_FREEBETS_KEY,
];

/** A dead connection can take half a minute to fail, and the customer waits behind a spinner. */
const LONGEST_WAIT_MS = 4000;

/**
 * Asks anew for what the cache holds of this customer's offers. A failure only leaves it as it is,
 * and lists that are late come in all the same.
 */
export async function refetchOffers(keys: readonly string[] = OFFER_KEYS): Promise<void> {
  const token = tokenSelector(useAuthStore.getState());
  const refetched = getQueryClient().refetchQueries({
    predicate: ({ queryKey }) => keys.includes(String(queryKey[0])) && queryKey.at(-1) === token,
  });
  await Promise.race([refetched, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
}
