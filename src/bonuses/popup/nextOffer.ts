import type { OfferItemBase } from '@/session/balance';
import { type OfferItem, transformPushedOffer } from '../model/offerItem';

/** Of the offers pushed to the customer, the one to show. It must have the id to mark it as read. */
export function nextPushedOffer(visible: readonly OfferItemBase[]): OfferItem | undefined {
  const [first] = visible;
  return first?.offerQueueId ? transformPushedOffer(first) : undefined;
}

/** Of the offers in the queue, the one to show. It must have the id by which an answer is kept. */
export function nextQueuedOffer(
  visible: readonly OfferItem[],
  answered: readonly number[],
): OfferItem | undefined {
  const first = visible.find(({ offerId }) => !offerId || !answered.includes(offerId));
  return first?.offerId ? first : undefined;
}
