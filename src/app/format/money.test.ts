/*
 * Checks money and odds as text: rounding, grouping, the place of the currency code and values
 * that are missing. Both formatters share one rounding helper, so a change to it shows in each
 * table.
 */
import { getCurrencyFormat, type CurrencyFormatOptions } from './money';
import { formatOdds } from './odds';

// "_" stands for the no-break space.
test.each<[number | string | null | undefined, CurrencyFormatOptions, string]>([
  [undefined, {}, '0,00'],
  [null, {}, '0,00'],
  [999.5, {}, '999,50'],
  [999.995, {}, '1_000,00'],
  ['1234', {}, '1_234,00'],
  [1234.567, { language: 'en' }, '1_234.57'],
  [1234.567, { language: 'de' }, '1_234,57'],
  [10_000_000, {}, '10_000_000,00'],
  [-1234.5, {}, '-1_234,50'],
  [1.005, {}, '1,01'],
  [-1.005, {}, '-1,01'],
  [0.1 + 0.2 - 0.3, {}, '0,00'],
  [-0.004, {}, '0,00'],
  [2500, { minimumFractionDigits: 0, maximumFractionDigits: 0 }, '2_500'],
  [1000, { minimumFractionDigits: 0 }, '1_000'],
  [12.5, { minimumFractionDigits: 0 }, '12,5'],
  [1.2345, { maximumFractionDigits: 4 }, '1,2_345'],
  [1234.5, { withCurrencyCode: true }, '1_234,50_PLN'],
  [1234.5, { language: 'en', useGrouping: true, withCurrencyCode: true }, 'PLN_1,234.50'],
])('money %p with %j reads %s', (value, options, expected) => {
  // 1.005 is stored slightly below the half and must still round up to "1,01", while -0.004 must
  // lose its sign.
  expect(getCurrencyFormat(value, options)).toBe(expected.replaceAll('_', '\u00A0'));
});

test('money is rounded like the standard number formatter, at every tenth of a grosz', () => {
  const standard = new Intl.NumberFormat('pl-PL', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
  });
  // The two series run to 19.999 and to about 730. Staying below 1000 keeps grouping out of the
  // comparison, so only rounding can differ.
  const amounts = Array.from({ length: 20_000 }, (_, index) => [index / 1000, index * 0.0365]);
  const differing = amounts.flat().filter((sum) => getCurrencyFormat(sum) !== standard.format(sum));
  expect(differing).toEqual([]);
});

// Odds are never grouped: 12345.6 stays in one piece.
test.each([
  [1.5, '1.50'],
  ['2', '2.00'],
  [1.125, '1.13'],
  [1.255, '1.26'],
  [12345.6, '12345.60'],
])('odds %p read %s', (odds, expected) => {
  expect(formatOdds(odds)).toBe(expected);
});
