/*
 * Checks the masking and padding of field texts as plain functions, without rendering a field.
 */
import { formatFieldText, padSingleDigit } from './fieldText';

/**
 * Each "0" in a shape becomes a digit pattern; other characters stay fixed.
 */
const maskOf = (shape: string) => shape.split('').map((place) => (place === '0' ? /\d/ : place));

// In "0-950" the dash comes while a digit is due and is dropped; 9 fills the second place, and 5
// brings the mask's own dash with it: "09-50".
test.each([
  ['00-000', '00950', '00-950'],
  ['00-000', '00', '00'],
  ['00-000', '00-', '00-'],
  ['00-000', '0-0x9', '00-9'],
  ['00-000', '00-9501', '00-950'],
  ['00-000', '0-950', '09-50'],
  ['0000-00-00', '2031.05.17', '2031-05-17'],
  ['00 0000 0000', 'PL61 10901014', '61 1090 1014'],
  ['(00) 00', '2212', '(22) 12'],
])('the mask %s makes of "%s" "%s"', (shape, typed, expected) => {
  expect(formatFieldText(typed, { mask: maskOf(shape), withMaskedValue: true })).toBe(expected);
});

test('a mask applies only when asked for, and before the formatter of the caller', () => {
  const mask = maskOf('00-000');
  const onChangeWithFormat = (text: string) => `<${text}>`;
  expect(formatFieldText('00950', { mask })).toBe('00950');
  expect(formatFieldText('00950', { mask, withMaskedValue: true, onChangeWithFormat })).toBe(
    '<00-950>',
  );
});

// "0" counts as a single digit too and becomes "00".
test('only a single digit is padded', () => {
  expect(['7', '0'].map(padSingleDigit)).toEqual(['07', '00']);
  expect(['12', 'a', ''].map(padSingleDigit)).toEqual([undefined, undefined, undefined]);
});
