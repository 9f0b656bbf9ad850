/*
 * Checks the two functions that rewrite numbers while they are typed: toNationalNumber for phones
 * and capLimit for limits.
 */
import { capLimit } from './limits/capLimit';
import { toNationalNumber } from './phone/phoneSchemas';

test.each([
  ['600 700-800', '600700800'],
  ['+48600700800', '600700800'],
  ['0048 600 700 800', '600700800'],
  ['486007008', '486007008'],
  ['4860070080', '4860070080'],
  ['60070080012', '600700800'],
])('the phone number "%s" is kept as %s', (typed, kept) => {
  expect(toNationalNumber(typed)).toBe(kept);
  // Typing key by key must end like pasting: +48600700800 keeps its 48 until the eleventh digit,
  // then drops it.
  expect(typed.split('').reduce((text, key) => toNationalNumber(text + key), '')).toBe(kept);
});

test.each([
  ['5000', 5000, '5000'],
  ['50001', 5000, '5000'],
  ['1 0x0', 5000, '100'],
  ['007', 24, '7'],
  ['0', 24, '0'],
  ['0.', 24, '0.'],
  ['', 24, ''],
  ['99999999999999999999999', 0, '99999999999999999999999'],
])('the limit "%s" under a maximum of %i is kept as %s', (typed, maxValue, kept) => {
  expect(capLimit(typed, maxValue)).toBe(kept);
});
