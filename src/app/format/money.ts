import { groupDigits, toDecimalText } from '@/kit/decimal';

export const CURRENCY = { PLN: 'PLN' } as const;

export type CurrencyFormatOptions = {
  currency?: string;
  /** Polish unless it is "en", whatever language the screen is in. */
  language?: string;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  /** The language's own group separator in place of the no-break space. */
  useGrouping?: boolean;
  withCurrencyCode?: boolean;
};

const NO_BREAK_SPACE = '\u00A0';

// Written out because the phone's `Intl` leaves 1234 ungrouped in Polish, and is slow in lists.
const NUMBER_STYLES = {
  pl: { decimalMark: ',', groupSeparator: NO_BREAK_SPACE, isCodeFirst: false },
  en: { decimalMark: '.', groupSeparator: ',', isCodeFirst: true },
};

/** Money as text, such as "1 234,50". Callers put " PLN" behind it, or render an `Amount`. */
export function getCurrencyFormat(
  value?: number | string | null,
  {
    currency = CURRENCY.PLN,
    language,
    minimumFractionDigits = 2,
    maximumFractionDigits = 2,
    useGrouping = false,
    withCurrencyCode = false,
  }: CurrencyFormatOptions = {},
): string {
  const style = language === 'en' ? NUMBER_STYLES.en : NUMBER_STYLES.pl;
  const rounded = toDecimalText(Number(value ?? 0), maximumFractionDigits);
  const [whole = '', decimals = ''] = rounded.split('.');
  const fraction =
    decimals.slice(0, minimumFractionDigits) +
    decimals.slice(minimumFractionDigits).replace(/0+$/, '');

  const amount =
    groupDigits(whole, useGrouping ? style.groupSeparator : NO_BREAK_SPACE) +
    (fraction && style.decimalMark + groupDigits(fraction, NO_BREAK_SPACE));
  if (!withCurrencyCode) return amount;
  return (style.isCodeFirst ? [currency, amount] : [amount, currency]).join(NO_BREAK_SPACE);
}
