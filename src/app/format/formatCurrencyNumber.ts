import { completeMark } from '@/kit/decimal';

/** Makes the filter of a payment's amount field: up to `maxLength` digits, ".", two decimals. */
export function formatCurrencyNumber(maxLength = 10): (text: string) => string {
  return (text) => {
    const [whole = '', fraction] = completeMark(text.replace(/[^\d.,]/g, ''))
      .replace(/^0(?=\d)/, '')
      .split(/[.,]/);
    const kept = whole.slice(0, maxLength);
    return fraction === undefined ? kept : `${kept}.${fraction.slice(0, 2)}`;
  };
}
