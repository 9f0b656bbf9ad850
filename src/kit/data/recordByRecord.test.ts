/*
 * Checks that a strict schema can be loosened as a whole: odd members drop out of lists inside
 * objects, unions, records and transformed values, while other faults still refuse the value.
 */
import { z } from 'zod';
import { recordByRecord } from './recordByRecord';

const Bet = z.object({ id: z.number(), legs: z.array(z.string()) });
/**
 * The transform puts the list on the input side of a pipe, so the loosening has to reach in there
 * and still yield a Map.
 */
const Bets = z.array(Bet).transform((bets) => new Map(bets.map(({ id, legs }) => [id, legs])));
const Reply = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('set'),
    bets: Bets.nullish(),
    byDay: z.record(z.string(), z.array(Bet)),
  }),
  z.object({ type: z.literal('end') }),
]);

const [bet, halfOdd, odd] = [
  { id: 1, legs: ['a'] },
  { id: 2, legs: ['a', 5] },
  { id: '3', legs: [] },
];

test('a strict schema loses the odd members of its lists, wherever they stand', () => {
  const set = { type: 'set', bets: [bet, odd], byDay: { monday: [halfOdd, bet], tuesday: [bet] } };
  expect(Reply.safeParse(set).success).toBe(false);
  expect(recordByRecord(Reply).parse(set)).toEqual({
    type: 'set',
    bets: new Map([[1, ['a']]]),
    byDay: { monday: [bet], tuesday: [bet] },
  });
  // A missing field is no odd list member, so it is not forgiven.
  expect(recordByRecord(Reply).safeParse({ ...set, byDay: undefined }).success).toBe(false);
});

test.each([
  ['a record goes with an odd member of its own list', {}, [bet, halfOdd], [[1, ['a']]]],
  [
    'or, deep, loses only that',
    { isDeep: true },
    [bet, halfOdd],
    [
      [1, ['a']],
      [2, ['a']],
    ],
  ],
  ['of odd ones alone nothing is left', {}, [odd], undefined],
  ['unless that may be', { mustKeepSome: false }, [odd], []],
])('%s', (_, options, bets, left) => {
  const { data } = recordByRecord(Bets, options).safeParse(bets);
  // Spreading turns the Map into pairs to compare; a refused value has no data and stays
  // undefined.
  expect(data && [...data]).toEqual(left);
});
