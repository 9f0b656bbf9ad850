/*
 * Checks how the list, page and record readers treat members that do not fit: what is kept, how
 * often it is reported, and when the whole value fails.
 */
import { z } from 'zod';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { listOf, pageOf, recordOf } from './listOf';

/**
 * The default shows that the kept members are the schema's output, not the raw input.
 */
const Limit = z.object({ kind: z.enum(['day', 'month']), amount: z.number().default(0) });
const day = { kind: 'day', amount: 5 };

beforeEach(forgetRecordedCalls);

// The last number counts reports, not odd members: "year" and "week" break the same rule and share
// one, null has its own.
test.each([
  ['whole', [day, { kind: 'month' }], [day, { kind: 'month', amount: 0 }], 0],
  ['with odd members', [{ kind: 'year' }, day, null, { kind: 'week' }], [day], 2],
  ['of members odd in the same way', [1, 1, 1], [], 1],
  ['empty', [], [], 0],
])('a list %s', (_, given, kept, reports) => {
  expect(listOf(Limit).parse(given)).toEqual(kept);
  expect(recordedCalls('reporter', 'captureException')).toHaveLength(reports);
});

test.each([[undefined], [null], [{ 0: day }]])('%j is no list', (given) => {
  expect(listOf(Limit).safeParse(given).success).toBe(false);
});

test('a page keeps its length, and records their ids', () => {
  expect(pageOf(Limit).parse([null, day])).toEqual([null, day]);
  expect(recordOf(Limit).parse({ a: null, b: day })).toEqual({ b: day });
});

// An empty list passes, since nothing in it was refused; it fails when there are members and none
// fits.
test.each([
  [[], true],
  [[null, day], true],
  [[null, 1], false],
])('where something must be left, %j passes: %s', (given, passes) => {
  expect(listOf(Limit, { mustKeepSome: true }).safeParse(given).success).toBe(passes);
  const record = recordOf(Limit, { mustKeepSome: true });
  expect(record.safeParse(Object.assign({}, given)).success).toBe(passes);
});
