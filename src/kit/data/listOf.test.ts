import { z } from 'zod';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { listOf } from './listOf';

const Limit = z.object({ kind: z.enum(['day', 'month']), amount: z.number().default(0) });
const day = { kind: 'day', amount: 5 };

beforeEach(forgetRecordedCalls);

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
