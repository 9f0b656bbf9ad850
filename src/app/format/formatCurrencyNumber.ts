import { completeMark, joinGroups } from '@/kit/decimal';

/** Makes the filter of a payment's amount field: up to `maxLength` digits, ".", two decimals. */
export function formatCurrencyNumber(maxLength = 10): (text: string) => string {
  return (text) => {
    const typed = text.replace(/[^\d.,]/g, '');
    // Behind a group of three stands the decimal mark. In "12.345" the 5 is one decimal too many.
    const amount = /[.,]\d{0,2}$/.test(typed) ? joinGroups(typed) : typed;
    const [whole = '', fraction] = completeMark(amount)
      .replace(/^0(?=\d)/, '')
      .split(/[.,]/);
    const kept = whole.slice(0, maxLength);
    return fraction === undefined ? kept : `${kept}.${fraction.slice(0, 2)}`;
  };
}
