/*
 * Checks that fields spread into a strict object may be absent, null or unreadable without costing
 * the rest of the answer, and that just the unreadable ones are reported.
 */
import { z } from 'zod';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { optionalFields } from './optionalFields';

const Answer = z.object({
  id: z.number(),
  ...optionalFields({ end: z.string(), notes: z.object({ title: z.string() }) }),
});

beforeEach(forgetRecordedCalls);

test.each([
  ['whole', { id: 1, end: 'a', notes: { title: 'b' } }, { id: 1, end: 'a', notes: { title: 'b' } }],
  ['without them', { id: 1 }, { id: 1 }],
  ['with null', { id: 1, end: null, notes: null }, { id: 1 }],
])('an answer %s is read in silence', (_, given, read) => {
  expect(Answer.parse(given)).toEqual(read);
  expect(recordedCalls('reporter', 'captureException')).toEqual([]);
});

// Both parses go through the one Answer, so the same fault is reported once. The pattern wants the
// field's name ahead of the inner path; the s flag lets it match across the lines of the message.
test('an odd field is left out alone, and the report names it, once', () => {
  const odd = { id: 1, end: 'a', notes: { title: 5 } };
  expect([Answer.parse(odd), Answer.parse(odd)]).toEqual([
    { id: 1, end: 'a' },
    { id: 1, end: 'a' },
  ]);
  const reports = recordedCalls('reporter', 'captureException');
  expect(reports.map(({ args }) => args[0])).toMatchObject([
    { message: expect.stringMatching(/notes.*title/s) },
  ]);
});

test('a field that is needed is still needed', () => {
  expect(Answer.safeParse({ id: null, end: 'a' }).success).toBe(false);
});
