/*
 * Pins the rules for locked prices, sendings-off and the clock, with inputs as partial as the
 * different feeds give them.
 */
import { clockTextOf, isPriceLocked, redCardCountsOf } from '.';

// 1.01 is the lowest odds still open. A `marketState` that is left out does not lock, but null
// does, since only undefined counts as not sent.
test.each<[Parameters<typeof isPriceLocked>[0], boolean]>([
  [{ odds: 1.01, isOpen: true }, false],
  [{ odds: 1.009, isOpen: true }, true],
  [{ odds: null, isOpen: true }, true],
  [{ odds: 2, isOpen: undefined }, true],
  [{ odds: 2, isOpen: true, marketState: 'OPEN' }, false],
  [{ odds: 2, isOpen: true, marketState: 'INTERRUPTED' }, true],
  [{ odds: 2, isOpen: true, marketState: 'FROZEN' }, true],
  [{ odds: 2, isOpen: true, marketState: null }, true],
])('the price %j is locked: %s', (price, isLocked) => {
  expect(isPriceLocked(price)).toBe(isLocked);
});

test('a second yellow card sends off as a red one does, and either count may be missing', () => {
  const [redCards, yellowRedCards] = [
    { home: 2, away: 0 },
    { home: 1, away: 1 },
  ];
  // The first entry adds up to 2 + 1 at home and 0 + 1 away; undefined falls back to the default
  // argument and gives zeros.
  const counts = [{ redCards, yellowRedCards }, { redCards: null, yellowRedCards }, undefined];
  expect(counts.map((cards) => Object.values(redCardCountsOf(cards)))).toEqual([
    [3, 1],
    [1, 1],
    [0, 0],
  ]);
});

// "0:00" has no digit from 1 to 9, so the match still waits; "0:10" has one and overrides the
// status, though the minute shown is 0 for both.
test.each([
  [{ time: '67:05', stage: '2. połowa' }, "67' - 2. połowa"],
  [{ time: '67:05', stage: null }, "67'"],
  [{ stage: ' 2. set ' }, '2. set'],
  [{ stage: '' }, 'Na żywo'],
  [{ eventStatus: 'NOTSTARTED', stage: '1. połowa' }, 'Nierozpoczęty'],
  [{ eventStatus: 'NOTSTARTED', time: '0:00', stage: '1. połowa' }, "0' - Nierozpoczęty"],
  [{ eventStatus: 'NOTSTARTED', time: '0:10', stage: '1. połowa' }, "0' - 1. połowa"],
])('the clock of %j', (clock, expected) => {
  expect(clockTextOf(clock, 'pl')).toBe(expected);
});
