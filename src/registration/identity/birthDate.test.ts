/*
 * Pins the rules of birthDate with tables: reading and checking a PESEL, the exact moment of
 * coming of age, and the bounds of a typed birth date.
 */
import { extractDateFromPesel, isAtLeast, isBirthDateValid, isPeselValid } from './birthDate';

// For 95032101241 the weighted sum is 79, so the last digit must be 1. Ending in 2 it is invalid,
// yet its date is still read.
test.each([
  ['95032101241', true, '1995-03-21'],
  ['02221312342', true, '2002-02-13'],
  ['03810100010', true, '1803-01-01'],
  // Real numbers have such days: it counts as one, and rolls over into March.
  ['95023100019', true, '1995-02-31'],
  ['95032101242', false, '1995-03-21'],
  ['95201000018', false, undefined],
  ['95001000012', false, undefined],
  ['9503210124', false, undefined],
  ['9503210124x', false, undefined],
])('the PESEL %s is valid: %s, and its owner was born on %s', (pesel, isValid, date) => {
  const born = extractDateFromPesel(pesel);
  expect(born && `${born.year}-${born.month}-${born.day}`).toBe(date);
  expect(isPeselValid(pesel)).toBe(isValid);
});

const dateOf = (text: string) => {
  const [year = '', month = '', day = ''] = text.split('-');
  return { year, month, day };
};

test.each([
  ['2026-12-25T23:59:00Z', false],
  ['2026-12-26T00:00:00Z', true],
])('at %s somebody born on 2008-12-26 is of age: %s', (now, isOfAge) => {
  expect(isAtLeast(18, dateOf('2008-12-26'), new Date(now))).toBe(isOfAge);
});

test.each([
  ['1900-01-01', true],
  ['1899-12-31', false],
  ['2026-12-25', true],
  ['2026-12-26', false],
  ['1995-02-30', false],
  ['1995-3-1', true],
  ['1995--', false],
])('the birth date %s is one: %s', (text, isValid) => {
  // Month 11 is December, so now is noon on the 26th, local time: that same day is not yet past.
  expect(isBirthDateValid(dateOf(text), new Date(2026, 11, 26, 12))).toBe(isValid);
});
