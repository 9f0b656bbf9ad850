/*
 * Checks the two input filters: the general one by input type, with and without currency settings,
 * and the one for payment amounts. They treat marks differently, so similar texts can give
 * different results.
 */
import { filterInputValue, type CurrencyConfig, type InputType } from './filterInputValue';
import { formatCurrencyNumber } from './formatCurrencyNumber';

test.each<[InputType | undefined, string, string]>([
  ['number', '1,5.3', '1.53'],
  ['number', '--5', '-5'],
  ['number', '5-3', '53'],
  ['number', '-', '-'],
  ['currency', '12a,3b', '12,3'],
  ['tel', '+48 (22) 12-34 x', '+48 (22) 12-34 '],
  ['email', 'jan k!_1+x@żpoczta.pl', 'jank_1+x@poczta.pl'],
  ['url', 'https://a.pl/<b> c?d=1&e#f', 'https://a.pl/bc?d=1&e#f'],
  [undefined, 'any thing!', 'any thing!'],
])('an input of type %s makes of "%s" "%s"', (type, typed, expected) => {
  expect(filterInputValue(typed, type)).toBe(expected);
});

const polish: CurrencyConfig = {
  decimalSeparator: ',',
  groupingSeparator: ' ',
  maxFractionDigits: 2,
};

// The first mark left after the grouping separators are removed is the decimal one. With a space
// for grouping, "1.234,5" splits into 1 and 2345 and gives "1,23".
test.each<[string, string, CurrencyConfig]>([
  ['1234,567', '1 234,56', polish],
  ['0007', '7', polish],
  ['00', '0', polish],
  ['12,', '12,', polish],
  [',5', ',5', polish],
  ['12.3.4', '12,34', polish],
  ['1.234,5', '1,23', polish],
  ['1,234.56', '1,234.56', { ...polish, decimalSeparator: '.', groupingSeparator: ',' }],
  ['10.99', '10', { decimalSeparator: ',', maxFractionDigits: 0 }],
  ['1234.5678', '1234,5678', { decimalSeparator: ',' }],
])('a currency input makes of "%s" "%s"', (typed, expected, config) => {
  expect(filterInputValue(typed, 'currency', config)).toBe(expected);
});

// Here a mark with at most two digits behind it ends the text as the decimal one, so "1.234,50"
// keeps its thousands. Only one leading zero goes: "005" gives "05".
test.each([
  ['1 234,567', '1234.56'],
  ['1.234,50 zł', '1234.50'],
  ['12.345', '12.34'],
  ['005', '05'],
  ['0,5', '0.5'],
  ['12.', '12.'],
  ['1.2.3', '1.2'],
  [',50', '0.50'],
  ['1234567.8', '12345.8'],
  ['zł', ''],
])('a payment amount of five digits makes of "%s" "%s"', (typed, expected) => {
  expect(formatCurrencyNumber(5)(typed)).toBe(expected);
});
