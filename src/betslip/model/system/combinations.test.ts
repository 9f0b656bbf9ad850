import {
  A,
  B,
  banker,
  C,
  choose,
  D,
  play,
  priced,
  stake,
  type Step,
  tab,
  tap,
} from '../testing/play';
import { calculateCombinations } from './calculateCombinations';
import {
  betSlipCalculateCombinationTypesSelector,
  betSlipTotalCombinationsSelector,
} from './selectors';

test.each([
  [0, 0, {}],
  [1, 0, { '1/1': 1 }],
  [4, 1, { '1/3': 3, '2/3': 3, '3/3': 1 }],
  [5, 0, { '1/5': 5, '2/5': 10, '3/5': 10, '4/5': 5, '5/5': 1 }],
  [3, 3, { '3/3': 1 }],
])('%i events with %i bankers', (events, bankers, table) => {
  expect(calculateCombinations(events, bankers)).toEqual(table);
});

test('the counts of a full slip are exact', () => {
  expect(calculateCombinations(30, 0)['15/30']).toBe(155_117_520);
});

test.each<[string, Step[], [string, number, string][]]>([
  [
    'no banker',
    [choose('3/3', '2/3')],
    [
      ['2/3', 3, '0.30'],
      ['3/3', 1, '0.10'],
    ],
  ],
  ['a fourth event keeps the size', [choose('2/3'), tap(D)], [['2/4', 6, '0.60']]],
  ['a size that no longer exists goes', [choose('3/3'), tap(C)], []],
  ['a banker is counted in', [tap(D), priced(), banker(A), choose('2/3')], [['3/4', 3, '0.30']]],
  [
    'a banker outlives replies',
    [banker(A), choose('1/2'), priced({ [B]: { banker: true } })],
    [['2/3', 2, '0.20']],
  ],
  ['all bankers make one bet', [banker(A, B, C), choose('3/3')], [['3/3', 1, '0.10']]],
  [
    'an unpriced selection cannot be a banker',
    [tap(D), banker(D), choose('2/4')],
    [['2/4', 6, '0.60']],
  ],
])('what the server is told: %s', (_, steps, expected) => {
  const slip = play(tap(A, B, C), priced(), tab('system'), stake('0.1'), ...steps);
  const told = betSlipCalculateCombinationTypesSelector(slip);
  expect(told.map((it) => [it.type, it.combinations, it.totalStake])).toEqual(expected);
});

test.each<[Step[], unknown, unknown]>([
  [[], '-', false],
  [[banker(A, B)], false, 2],
  [[banker(A), choose('1/2', '2/2')], 3, 1],
])('the line under the systems, case %#', (steps, combinationsCount, bankersCount) => {
  const slip = play(tap(A, B, C), priced(), ...steps);
  expect(betSlipTotalCombinationsSelector()(slip)).toEqual({ combinationsCount, bankersCount });
});
