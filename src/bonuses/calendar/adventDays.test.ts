/*
 * Checks how the days are made, marked by date and claim and laid out in weeks, and how an amount
 * with its currency is read from text.
 */
import { buildAdventDays, createCalendarDays, getAdventWeeks } from './adventDays';
import { parseCalendarAmount } from './parseCalendarAmount';

const shapeOf = (start: string, count: number) =>
  getAdventWeeks(start, createCalendarDays(count)).map((week) =>
    week.map((cell) => cell?.day ?? '-').join(' '),
  );

test('weeks run from Monday to Sunday', () => {
  expect(shapeOf('2025-12-01', 10)).toEqual(['1 2 3 4 5 6 7', '8 9 10 - - - -']);
  expect(shapeOf('2025-11-30', 9)).toEqual(['- - - - - - 1', '2 3 4 5 6 7 8', '9 - - - - - -']);
});

test.each([
  [2.5, 2],
  [-3, 0],
  [NaN, 0],
])('a day count of %d gives %d days', (count, length) => {
  expect(createCalendarDays(count)).toHaveLength(length);
});

test.each([
  ['2025-11-29', [29], 'CLAIMED MISSED AVAILABLE LOCKED'],
  ['2025-11-29', [1], 'MISSED MISSED CLAIMED LOCKED'],
  ['2025-12-02', [], 'LOCKED LOCKED LOCKED LOCKED'],
  ['soon', [], 'LOCKED LOCKED LOCKED LOCKED'],
])('on 1 December, started %s and claimed on %j: %s', (start, claimed, statuses) => {
  const isClaimed = (date: Date) => claimed.some((day) => day === date.getDate());
  // Half past midnight: a day counts as come from its local midnight on.
  const now = new Date(2025, 11, 1, 0, 30);
  const days = buildAdventDays(createCalendarDays(4), isClaimed, start, now);
  expect(days.map(({ status }) => status).join(' ')).toBe(statuses);
});

// The comma becomes a decimal point, the currency is put in capitals, and space around the text is
// dropped, a no-break space too. Text that does not fit gives null instead of a part of it: "1 000
// PLN" must not be read as 1.
test.each([
  ['12,50 PLN', { value: 12.5, currency: 'PLN' }],
  [' 100pln\u00a0', { value: 100, currency: 'PLN' }],
  ['PLN 12', null],
  ['12 zł', null],
  ['1 000 PLN', null],
  ['12.5.0 PLN', null],
])('%j reads as %j', (text, amount) => {
  expect(parseCalendarAmount(text)).toEqual(amount);
});
