/*
 * Reduces typed text to what its kind of input accepts. Unwanted characters go first; numbers, and
 * currencies with settings, are then split at the first mark and put together again. Half-typed
 * values such as "-" or "12," survive, so typing can go on.
 */
import { dropLeadingZeros, groupDigits, keepDigits } from '@/kit/decimal';

export type InputType = 'currency' | 'email' | 'number' | 'tel' | 'url';

export type CurrencyConfig = {
  decimalSeparator: ',' | '.';
  groupingSeparator?: string;
  /**
   * Left out, it keeps every decimal; 0 drops the decimal mark as well.
   */
  maxFractionDigits?: number;
};

const UNWANTED_CHARACTERS = new Map<InputType, RegExp>([
  ['currency', /[^\d.,\s]/g],
  ['email', /[^\w@.%+-]/g],
  ['number', /[^\d.,-]/g],
  ['tel', /[^\d+()\s-]/g],
  ['url', /[^\w:/.~?#&=+%-]/g],
]);

/** Cleans what was typed or pasted into an input of the given type. */
export function filterInputValue(text: string, type?: InputType, config?: CurrencyConfig): string {
  const unwanted = type && UNWANTED_CHARACTERS.get(type);
  if (!unwanted) return text;

  const kept = text.replace(unwanted, '');
  if (type === 'number') return shapeNumber(kept);
  return type === 'currency' && config ? shapeCurrency(kept, config) : kept;
}

function shapeNumber(text: string): string {
  const [whole, fraction] = splitAtFirstMark(text);
  // The sign is read from the full text because the split keeps digits only: "--5" gives "-5", and
  // "5-3" gives "53".
  const sign = text.startsWith('-') ? '-' : '';
  return sign + whole + (fraction === undefined ? '' : `.${fraction}`);
}

function shapeCurrency(text: string, config: CurrencyConfig): string {
  const { decimalSeparator, groupingSeparator = '', maxFractionDigits } = config;
  // Grouping separators must go before the split, or "1,234.56" would break at its comma.
  const [whole, fraction] = splitAtFirstMark(text.replaceAll(groupingSeparator, ''));
  const grouped = groupDigits(dropLeadingZeros(whole), groupingSeparator);
  return fraction === undefined || maxFractionDigits === 0
    ? grouped
    : grouped + decimalSeparator + fraction.slice(0, maxFractionDigits);
}

/** The digits before the first "." or ",", and those after it when there is one. */
function splitAtFirstMark(text: string): [whole: string, fraction?: string] {
  const mark = text.search(/[.,]/);
  if (mark < 0) return [keepDigits(text)];
  // The second slice still starts with the mark. Keeping digits removes it and any later one:
  // "1,5.3" gives "1" and "53".
  return [keepDigits(text.slice(0, mark)), keepDigits(text.slice(mark))];
}
