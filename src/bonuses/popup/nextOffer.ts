import type { OfferItemBase } from '@/session/balance';
import { type OfferItem, transformPushedOffer } from '../model/offerItem';

/** Of the offers pushed to the customer, the one to show. It must have the id to mark it as read. */
export function nextPushedOffer(visible: readonly OfferItemBase[]): OfferItem | undefined {
  const [first] = visible;
  return first?.offerQueueId ? transformPushedOffer(first) : undefined;
}

/** Of the offers in the queue, the one to show: without an id no answer could be kept. */
export function nextQueuedOffer(
  visible: readonly OfferItem[],
  answered: readonly number[],
): OfferItem | undefined {
  const first = visible.find(
    ({ offerId }) => typeof offerId === 'number' && !answered.includes(offerId),
  );
  return first?.offerId ? first : undefined;
}
