/*
 * Checks the pure helpers behind the paged lists: when another page may follow, and how values are
 * summed.
 */
import type { OfferPage } from '../model/fetchOffers';
import { transformOfferItem } from '../model/offerItem';
import { offerRecord } from '../testing/offerRecord';
import { hasNextPage, sumOffers } from './offerPages';

const offers = (count: number, isBonus: boolean) =>
  Array.from({ length: count }, () =>
    transformOfferItem(offerRecord({ offerValue: 0.1 }), isBonus),
  );

const page = (lists: Partial<OfferPage>): OfferPage => ({
  active: [],
  queue: [],
  history: [],
  ...lists,
});

// Each kind is counted by itself against ten, so 9 and 9 make no full page, while an unreadable
// offer counts for both kinds.
test.each([
  ['10 bonuses and 9 free bets', [...offers(10, true), ...offers(9, false)], true],
  ['10 free bets', offers(10, false), true],
  ['9 bonuses and one that cannot be read', [...offers(9, true), null], true],
  ['9 of each', [...offers(9, true), ...offers(9, false)], false],
])('after a page of %s there may be another: %s', (_, queue, hasNext) => {
  expect(hasNextPage(page({ queue }), 'queue')).toBe(hasNext);
  expect(hasNextPage(page({ queue }), 'active')).toBe(false);
});

// Added as floats, three times 0.1 gives 0.30000000000000004.
test('a sum has no tail of cents', () => {
  expect(sumOffers(offers(3, true))).toBe(0.3);
});
