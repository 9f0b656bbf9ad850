import { completeMark, DIGITS_AND_TWO_DECIMALS, withTwoDecimals } from '@/kit/decimal';
import type { NumberEditRules } from './numberEdit';

const REPEATED_ZERO = /^00+(\.|$)/;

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
    type: (edit, typed) => {
      const text = normalizeNumberString(completeMark(typed));
      return { ...edit, text: isAmountText(text) ? text : edit.text, previous: '' };
    },
    settle: ({ text, previous }) =>
      withTwoDecimals(normalizeNumberString(text || previous || defaultValue)),
  };
}

function isAmountText(text: string): boolean {
  return (
    DIGITS_AND_TWO_DECIMALS.test(text) && !REPEATED_ZERO.test(text) && Number.isFinite(Number(text))
  );
}

function normalizeNumberString(text: string): string {
  return text.replace(',', '.');
}
