/*
 * Pins which texts count as an amount: comma, blanks and small letters pass, grouped digits do
 * not.
 */
import { parseCalendarAmount } from './parseCalendarAmount';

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
