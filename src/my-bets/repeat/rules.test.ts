/*
 * Checks which bets may be repeated and what the slip is then handed. The legs are built so that
 * each expected reference spells out its event, market and selection, as in `a.m2.1`, which shows
 * at once which leg was taken and in what order.
 */
import { slipWith } from '../testing/slipWith';
import { canRepeatBet, getBetToRestore } from './rules';

const leg = (refid: string, eventId: string, more?: object) => ({
  refid,
  eventId,
  marketId: `m${refid}`,
  selectionId: '1',
  ...more,
});
const legStates = (...statuses: string[]) => ({
  selectionState: statuses.map((status, place) => ({ refId: String(place + 1), status })),
});

test.each([
  ['OPEN', undefined, 0, true],
  ['LOSE', undefined, 2, true],
  ['TOTALLY_CASHED_OUT', undefined, 0, false],
  ['WIN', undefined, 1, false],
  ['MANUAL_SETTLED', 'WIN', 1, false],
  [null, undefined, 1, false],
])('a bet that is %s (by hand: %s) with %d open legs: %s', (status, byHand, openCount, can) => {
  // The only leg has no recorded status and so counts as open, which leaves the bet's status and
  // `openCount` to decide each row.
  const slip = slipWith({
    settlement: { status },
    manualSettlement: { status: byHand },
    selections: [leg('1', 'a')],
    bet: { settlement: { statistics: { betLegs: { openCount } } } },
  });
  expect(canRepeatBet(slip)).toBe(can);
});

test('open legs are copied, plain ones first and a builder whole, with their margin-zero links', () => {
  const marginZero = { marginZero: true, marginZeroMarketId: 'linked' };
  // The five statuses belong to refids 1 to 5 in turn: leg 4 drops out together with its link, and
  // leg 6, which has none, stays. Pick 2 is copied although marked WIN, because statuses are
  // matched with the outer legs only.
  const slip = slipWith({
    selections: [
      leg('1', 'a', { selections: [leg('2', 'a'), leg('3', 'a')] }),
      leg('4', 'b', marginZero),
      leg('5', 'c', { ...marginZero, selections: [] }),
      leg('6', 'd'),
    ],
    bet: {
      betType: 'ACCUMULATOR_BUILDER',
      settlement: legStates('OPEN', 'WIN', 'OPEN', 'LOSE', 'OPEN'),
    },
  });
  expect(getBetToRestore(slip)).toEqual({
    refIds: ['c.m5.1', 'd.m6.1', 'a.m2.1', 'a.m3.1'],
    betSlipType: 'accumulator-builder',
    linkedSelections: { c: { refId: 'c.linked.1', isMarginZeroActive: true } },
    totalStake: 10,
  });
});

test('with no open leg there is nothing to copy, but the older builder is copied whole', () => {
  const settled = (betType: string) =>
    slipWith({ selections: [leg('1', 'a')], bet: { betType, settlement: legStates('LOSE') } });
  expect(getBetToRestore(settled('SINGLE'))).toBeUndefined();
  expect(canRepeatBet(settled('SINGLE'))).toBe(false);
  expect(getBetToRestore(settled('BUILDER'))?.refIds).toEqual(['a.m1.1']);
});

test.each([
  [[3], 10],
  [['3', 1], 7.5],
  [[0], undefined],
  [[], undefined],
])('a system of 30.00 over %j combinations gives the slip a stake of %s', (counts, stake) => {
  // 30 over 3 gives 10, and over '3' and 1 together 7.5. A sum of 0 leaves the stake out, as there
  // is nothing to divide by.
  const slip = slipWith({
    selections: [leg('1', 'a')],
    bet: {
      betType: 'SYSTEM',
      total: { totalStake: '30.00' },
      combinationTypes: counts.map((combinations) => ({ typeInfo: { combinations } })),
    },
  });
  expect(getBetToRestore(slip)?.totalStake).toBe(stake);
});
