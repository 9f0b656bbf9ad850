/*
 * Pins down the arithmetic of bets with worked numbers: returns, taxes, bonuses, the split into
 * tickets and the bets of a system. The functions are called directly, without an operator.
 */
import { times } from '../frame/numbers';
import { bonusesOf } from './bonuses';
import { splitOffer, sumsOf } from './sums';
import { systemBets } from './systems';

const all = (count: number, price: number) => times(count, () => price);

// Seven prices of 1.5 show both bonuses: 150.36 after stake tax, 20.50 for the tax given back,
// then 15 percent of 170.86, which is 25.63. That makes 196.49. A return of 2280 stays untaxed
// while 2500 pays 300, and the last row is cut to the cap of 500,000 before its tax.
test.each([
  [10, [2.1], 18.48, 0, 18.48, 0],
  [10, [2.5], 22, 0, 22, 0],
  [10, [1.85, 2.1, 1.6], 62.16, 0, 62.16, 7.46],
  [10, all(5, 1.4), 49.7, 0, 49.7, 2.37],
  [10, all(7, 1.5), 196.49, 0, 196.49, 46.13],
  [100, [2.5, 2.5, 4], 2500, 300, 2200, 264],
  [100, [2, 2, 5.7], 2280, 0, 2280, 273.6],
  [5000, [100, 2], 500_000, 60_000, 440_000, 0],
])('%d at %j returns %d, less %d tax', (stake, prices, gross, tax, paidOut, bonusPaidOut) => {
  expect(sumsOf(stake, prices, bonusesOf(prices))).toMatchObject({
    gross,
    tax,
    paidOut,
    bonusPaidOut,
  });
});

// The percentage is a factor, so 1.15 adds 15 percent. A 0 stands for no booster now, or none
// higher to reach.
test.each([
  [[2.5, 2.5, 4], 5, 0, 1.15],
  [all(4, 1.4), 5, 0, 1.05],
  [all(6, 1.4), 5, 1.1, 1.15],
  [all(6, 1.5), 5, 0, 1.15],
  [all(7, 1.5), 7, 1.15, 1.2],
  [all(13, 1.35), 5, 1.4, 0],
])(
  'the booster of %j',
  (prices, bonusSelectionsThreshold, bonusPercentage, bonusNextPercentage) => {
    expect(bonusesOf(prices).booster).toMatchObject({
      bonusSelectionsThreshold,
      bonusPercentage,
      bonusNextPercentage,
    });
  },
);

test('a split is offered when at most twenty tickets avoid the tax', () => {
  // Dividing by 0.88 cancels the stake tax, so the return is 25 times the stake.
  const offerFor = (stake: number) => splitOffer(sumsOf(stake, [25 / 0.88], null));
  expect(offerFor(90)).toBeNull();
  expect(offerFor(100)).toEqual({
    eligibleToReCalculate: true,
    saveAmount: 300,
    stake: 50,
    ticketCount: 2,
  });
  // 5000 needs three tickets, and 200 / 3 is rounded down to 66.66. A stake of 2000 would need 22,
  // which is over the limit.
  expect(offerFor(200)).toMatchObject({ stake: 66.66, ticketCount: 3 });
  expect(offerFor(2000)).toBeNull();
});

// The prices 2, 3 and 5 identify the legs, and the first ones are bankers, which are part of each
// bet. The last two rows expect no bets at all.
test.each([
  [
    '2/3',
    0,
    [
      [2, 3],
      [2, 5],
      [3, 5],
    ],
  ],
  [
    '2/3',
    1,
    [
      [2, 3],
      [2, 5],
    ],
  ],
  ['3/3', 3, [[2, 3, 5]]],
  ['1/3', 1, []],
  ['2/4', 0, []],
])('the system %s with %d bankers', (type, bankers, bets) => {
  const legs = [2, 3, 5].map((price, index) => ({ price, isBanker: index < bankers }));
  expect(systemBets(type, legs)).toEqual(bets);
});

// Thirty legs have over a billion subsets, so a search through them all would miss the limit of
// one second.
test('a bet on 30 legs is found at once, not among all their subsets', () => {
  const legs = Array.from({ length: 30 }, () => ({ price: 2, isBanker: false }));
  const startedAt = performance.now();
  expect(systemBets('30/30', legs)).toHaveLength(1);
  expect(performance.now() - startedAt).toBeLessThan(1000);
});
