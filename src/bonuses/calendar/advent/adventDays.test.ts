/*
 * Checks the way from a day count to the finished grid: making the days, asking if a date belongs
 * to the calendar, setting each status by date and then by the received gifts, and cutting the
 * weeks. Dates are built from local parts, as in the code under test.
 */
import { offerRecord } from '../../testing/offerRecord';
import {
  buildAdventDays,
  createCalendarDays,
  getAdventWeeks,
  isCalendarDay,
  markAdventDays,
} from './adventDays';

/** The status of the gift received today, by the list that it is in. */
interface Received {
  active?: string;
  past?: string;
}

/**
 * Prints a week as one string, with a dash for each null cell.
 */
const shapeOf = (start: string, count: number) =>
  getAdventWeeks(start, createCalendarDays(count)).map((week) =>
    week.map((cell) => cell?.day ?? '-').join(' '),
  );

test('weeks run from Monday to Sunday', () => {
  expect(shapeOf('2025-12-01', 10)).toEqual(['1 2 3 4 5 6 7', '8 9 10 - - - -']);
  // 30 November 2025 is a Sunday: (0 + 6) % 7 leaves six empty cells, and 6 + 9 is rounded up to
  // 21 cells, three rows.
  expect(shapeOf('2025-11-30', 9)).toEqual(['- - - - - - 1', '2 3 4 5 6 7 8', '9 - - - - - -']);
});

// 2.5 is cut to 2, NaN falls to 0 by `|| 0`, and `Math.max` raises -3 to 0.
test.each([
  [2.5, 2],
  [-3, 0],
  [NaN, 0],
])('a day count of %d gives %d days', (count, length) => {
  expect(createCalendarDays(count)).toHaveLength(length);
});

// The end is exclusive: 24 days from 8 November reach 1 December, from 7 November only the 30th.
test.each([
  ['2025-12-02', 24, false],
  ['2025-12-01', 24, true],
  ['2025-11-08', 24, true],
  ['2025-11-07', 24, false],
  [undefined, 24, true],
  ['soon', 24, true],
  ['2025-12-01', NaN, true],
])('a calendar from %s with %d days has a 1 December: %s', (start, count, isDay) => {
  expect(isCalendarDay(start, count, new Date(2025, 11, 1))).toBe(isDay);
});

// The four days from 29 November are the 29th, the 30th, the 1st and the 2nd.
test.each([
  ['2025-11-29', [29], 'CLAIMED MISSED AVAILABLE LOCKED'],
  ['2025-11-29', [1], 'MISSED MISSED CLAIMED LOCKED'],
  ['2025-12-02', [], 'LOCKED LOCKED LOCKED LOCKED'],
  ['soon', [], 'LOCKED LOCKED LOCKED LOCKED'],
])('on 1 December, started %s and claimed on %j: %s', (start, claimed, statuses) => {
  const isClaimed = (date: Date) => claimed.some((day) => day === date.getDate());
  const now = new Date(2025, 11, 1, 0, 30);
  const days = buildAdventDays(createCalendarDays(4), isClaimed, start, now);
  expect(days.map(({ status }) => status).join(' ')).toBe(statuses);
});

// A claim by an active gift comes before `isOpenable`. A past gift of today is looked at only
// after it, so an expired one gives way to a gift still to open.
test.each([
  ['nothing received', true, {}, 'AVAILABLE'],
  ['nothing received, the gift having been taken last night', false, {}, 'UNKNOWN'],
  ['an active gift', false, { active: 'ACTIVE' }, 'CLAIMED'],
  ['an active gift, and an action still to open', true, { active: 'ACTIVE' }, 'CLAIMED'],
  ['a gift that was used up', false, { past: 'OFFER_COMPLETED_AND_CLOSED' }, 'CLAIMED'],
  ['a gift that has expired', false, { past: 'OFFER_EXPIRED' }, 'MISSED'],
  ['an expired gift, and another to open', true, { past: 'OFFER_EXPIRED' }, 'AVAILABLE'],
])('today, with %s, openable %s: %j is %s', (_, isOpenable, received: Received, status) => {
  const now = new Date(2025, 11, 1, 18);
  const gifts = (offerStatus?: string) =>
    offerStatus ? [offerRecord({ offerStatus, activationTime: now.getTime() })] : [];
  const [today] = markAdventDays(createCalendarDays(1), {
    start: '2025-12-01',
    activeGifts: gifts(received.active),
    isKnown: true,
    pastGifts: gifts(received.past),
    hasOpenedAction: () => false,
    isOpenable,
    now,
  });
  expect(today?.status).toBe(status);
});

test('until the received gifts are known no day counts as missed, but an opened one as opened', () => {
  const unknown = {
    start: '2025-11-29',
    activeGifts: [],
    pastGifts: [],
    isKnown: false,
    // Asked only for missed days: the 29th turns to OPENED, and the 30th falls through to UNKNOWN.
    hasOpenedAction: (day: Date) => day.getDate() !== 30,
  };
  const statuses = (isOpenable: boolean) =>
    markAdventDays(createCalendarDays(4), { ...unknown, isOpenable, now: new Date(2025, 11, 1) })
      .map(({ status }) => status)
      .join(' ');
  expect(statuses(true)).toBe('OPENED UNKNOWN AVAILABLE LOCKED');
  expect(statuses(false)).toBe('OPENED UNKNOWN UNKNOWN LOCKED');
});
