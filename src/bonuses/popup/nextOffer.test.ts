/*
 * Checks that `nextQueuedOffer` skips offers already answered, here 1 and 2, and offers without an
 * id, and returns the first one left.
 */
import { transformOfferItem } from '../model/offerItem';
import { offerRecord } from '../testing/offerRecord';
import { nextQueuedOffer } from './nextOffer';

test.each([
  ['answered ones', [1, 2, 3], 3],
  ['one without an id', [undefined, 3], 3],
])('behind %s the next offer in the queue pops up', (_, ids, shown) => {
  const queue = ids.map((offerId) => transformOfferItem(offerRecord({ offerId }), false));
  expect(nextQueuedOffer(queue, [1, 2])?.offerId).toBe(shown);
});
