import { formatCurrencyNumber } from '@/app/format';
import { dropLeadingZeros, withTwoDecimals } from '@/kit/decimal';
import type { NumberEditRules } from './numberEdit';

const readAmount = formatCurrencyNumber(Infinity);

/** Amounts are kept with "." as the decimal mark, and shown with ",". */
export function amountRules(defaultValue = ''): NumberEditRules {
  return {
    start: (value) => withTwoDecimals(normalizeNumberString(value)),
    follow: (edit, value) => {
      const text = normalizeNumberString(value);
      // A caller that keeps a number hands "12." back as "12". Taking that would swallow the mark
      // and turn the next digit into złoty.
      const isEcho = edit.isFocused && edit.text !== '' && Number(text) === Number(edit.text);
      return isEcho ? edit : { ...edit, text };
    },
    read: (typed) => dropLeadingZeros(readAmount(typed)),
    settle: ({ text, previous }) =>
      withTwoDecimals(normalizeNumberString(text || previous || defaultValue)),
  };
}

function normalizeNumberString(text: string): string {
  return text.replace(',', '.');
}
