/*
 * Checks the layout of a month, the bounds of the days on offer and the turning of months, all in
 * local time.
 */
import dayjs from 'dayjs';
import { getWeeks, isInBounds, turnMonth } from './monthGrid';

const at = (localTime: string) => dayjs(localTime).valueOf();
/**
 * Both bounds fall in the middle of a day, so a comparison by the exact time would fail the tests
 * below.
 */
const bounds = { minDate: at('2029-11-20T18:00'), maxDate: at('2030-03-10T09:00') };

// The numbers are the empty cells before day 1 and the length of the month. December 2030 needs 6
// + 31 = 37 cells, more than five weeks hold.
test.each([
  ['2030-04-15', 'begins on a Monday', 0, 30],
  ['2030-03-31', 'begins on a Friday and changes the clocks', 4, 31],
  ['2030-12-01', 'begins on a Sunday and fills six weeks', 6, 31],
  ['2028-02-29', 'is a leap February', 1, 29],
])('the month of %s %s', (month, _, blanks, length) => {
  const cells = getWeeks(at(month)).flat();
  // Each day has to begin at 00:00, also after the clocks change, where adding 24 hours to the day
  // before would be an hour off.
  const days = Array.from({ length }, (_day, index) => `${index + 1} 00:00`);

  expect(cells).toHaveLength(42);
  expect(cells.findIndex((day) => day !== null)).toBe(blanks);
  expect(cells.flatMap((day) => (day === null ? [] : dayjs(day).format('D HH:mm')))).toEqual(days);
});

test('the days of both bounds count whole, and the time 0 is a bound', () => {
  const days = ['2029-11-19', '2029-11-20', '2030-03-10T23:00', '2030-03-11'];
  expect(days.map((day) => isInBounds(at(day), bounds))).toEqual([false, true, true, false]);
  expect(isInBounds(at('1969-12-15'), { minDate: 0 })).toBe(false);
});

// One month on from 28 February is 28 March, past `maxDate`, so the result is pulled back to 10
// March and the month is still March. From 1 March the same pull leaves the present month, hence
// `undefined`.
test.each([
  ['2030-01-31', 1, '2030-02'],
  ['2030-02-28', 1, '2030-03'],
  ['2030-03-01', 1, undefined],
  ['2030-01-31', -12, '2029-11'],
  ['2029-11-30', -1, undefined],
])('from %s, %d months on is %s', (month, months, expected) => {
  const turned = turnMonth(at(month), months, bounds);
  expect(turned && dayjs(turned).format('YYYY-MM')).toBe(expected);
});
