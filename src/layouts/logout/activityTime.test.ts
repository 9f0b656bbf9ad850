/*
 * Checks formatActivityTime against a fixed day, with midnight at 00:00 and now at 10:45, so no
 * case depends on the real clock.
 */
import { formatActivityTime } from './activityTime';

/**
 * UTC, and days 1 to 9 only, since the zero before the day is fixed.
 */
const at = (time: string, day = 1) => Date.parse(`2030-01-0${day}T${time}Z`);
const HOUR_MS = 3_600_000;
const closed = (from: number, to: number) => ({ loginDate: from, logoutDate: to });

test.each([
  ['no session', [], '00:00'],
  [
    'a closed and an open one',
    [closed(at('08:00'), at('09:30')), { loginDate: at('10:00') }],
    '02:15',
  ],
  ['seconds are dropped', [closed(at('08:00'), at('08:59:59'))], '00:59'],
  ['one open since yesterday evening', [{ loginDate: at('00:00') - 6 * HOUR_MS }], '10:45'],
  ['one that ended yesterday', [closed(at('00:00') - HOUR_MS, at('00:00') - 1)], '00:00'],
  ['25 hours', [closed(at('00:00'), at('01:00', 2))], '01:00'],
  ['a clock behind the server', [{ loginDate: at('11:00') }], '00:00'],
])('%s', (_, sessions, text) => {
  // For the second case, 90 closed minutes and 45 open ones give "02:15".
  expect(formatActivityTime(sessions, { midnightMs: at('00:00'), nowMs: at('10:45') })).toBe(text);
});
