/*
 * Runs each row in both directions, so every pair must survive the way to the screen and back.
 */
import type { CurrencyConfig } from '@/app/format';
import { toShownAmount, toStoredAmount } from './currencyText';

// "12." is an amount half typed: if its mark were lost, no decimals could follow.
test.each<[string, string, CurrencyConfig | undefined]>([
  ['1234.5', '1 234,5', { decimalSeparator: ',', groupingSeparator: ' ' }],
  ['1234.5', '1.234,5', { decimalSeparator: ',', groupingSeparator: '.' }],
  ['1234.5', '1,234.5', { decimalSeparator: '.', groupingSeparator: ',' }],
  ['12.', '12,', { decimalSeparator: ',' }],
  ['', '', { decimalSeparator: ',' }],
  ['12,5', '12,5', undefined],
])('the stored "%s" is the shown "%s"', (stored, shown, config) => {
  expect(toShownAmount(stored, config)).toBe(shown);
  expect(toStoredAmount(shown, config)).toBe(stored);
});
