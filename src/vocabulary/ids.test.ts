/*
 * Checks the id patterns, the round trip of reference ids and the stake helpers through the
 * folder's index.
 */
import {
  decodeRefId,
  EventID,
  formatBoosterPercentage,
  formatStakeNumber,
  isSameStake,
  MarketID,
  MarketTypeID,
  prepareRefIdFromIds,
  RefID,
  Time,
} from '.';

const eventId = 'of#op:match:1';
const marketId = `${eventId}#18#total=2.5`;

test.each([
  { schema: EventID, good: [eventId, '#::'], bad: ['op:match:1', 'a:b#c:d'] },
  { schema: MarketID, good: [marketId], bad: [eventId] },
  {
    schema: RefID,
    good: [`${eventId}.${marketId}.12`],
    bad: [marketId, `${eventId}.${eventId}#1`],
  },
  { schema: MarketTypeID, good: ['18', '-1.5'], bad: [18, '18a', ''] },
  { schema: Time, good: ['45:00'], bad: ['45', '45:xx'] },
])('$good pass where $bad do not', ({ schema, good, bad }) => {
  // The filter keeps the order, so one comparison shows that every good value passes and every bad
  // one fails.
  expect([...good, ...bad].filter((value) => schema.safeParse(value).success)).toEqual(good);
});

test('a reference id comes back whole although its market id holds a dot', () => {
  expect(decodeRefId(prepareRefIdFromIds(eventId, marketId, '12'))).toEqual({
    eventId,
    marketId,
    selectionId: '12',
  });
  // A single piece is both the first and the last, and nothing is left between them for the
  // market.
  expect(decodeRefId('a')).toEqual({ eventId: 'a', marketId: '', selectionId: 'a' });
});

// In binary 1.005 lies just below its written value, so a plain `toFixed(2)` would give 1.00; from
// 1e21 on it would give an exponent.
test.each([
  [10, '10.00'],
  ['7', '7.00'],
  [1234.5, '1234.50'],
  [1.005, '1.01'],
  [-2.675, '-2.68'],
  ['1,5', 'NaN'],
  ['1111111111111111111111', '1111111111111111111111.00'],
  [1e21, '1000000000000000000000.00'],
])('the stake %p travels as %p', (value, text) => expect(formatStakeNumber(value)).toBe(text));

test('stakes are compared in whole cents, boosters told in whole percent', () => {
  // 10.004 rounds to 1000 cents, 10.005 to 1001.
  expect([isSameStake(10.004, '10.00'), isSameStake(10.005, 10)]).toEqual([true, false]);
  expect([1.15, 1.1, 1, 0, undefined].map(formatBoosterPercentage)).toEqual([15, 10, 0, 0, 0]);
});
