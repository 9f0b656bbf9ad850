/*
 * Compares toOperatorDay with the engine's own time zone data through 2026 and 2027, clock changes
 * included.
 */
import { toOperatorDay } from './toOperatorDay';

const HOUR_MS = 3_600_000;
const HOURS_PER_YEAR = 365 * 24;

test('each hour of two years lies on its day in Warsaw', () => {
  // Swedish dates read "2026-01-05", like the first ten characters of toISOString().
  const { format } = new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Warsaw' });
  const start = Date.UTC(2026, 0, 1);
  const wrong = Array.from({ length: 2 * HOURS_PER_YEAR }, (_, hour) => start + hour * HOUR_MS)
    .filter((instant) => {
      const day = new Date(toOperatorDay(instant) * 24 * HOUR_MS);
      return day.toISOString().slice(0, 10) !== format(instant);
    })
    .map((instant) => new Date(instant).toISOString());
  expect(wrong).toEqual([]);
});
