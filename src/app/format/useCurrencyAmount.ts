import { CURRENCY, getCurrencyFormat, type CurrencyFormatOptions } from './money';

export function useCurrencyAmount(
  amount?: number | string | null,
  options?: CurrencyFormatOptions,
) {
  // The compiler skips a hook that calls no other hook unless it is asked.
  'use memo';
  return { formattedAmount: getCurrencyFormat(amount, options), currency: CURRENCY.PLN };
}
