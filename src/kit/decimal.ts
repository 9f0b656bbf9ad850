/** From here on `toFixed` writes "1e+21". */
const FIRST_WITH_EXPONENT = 1e21;

const DIGITS_AND_TWO_DECIMALS = /^\d*(\.\d{0,2})?$/;

/**
 * A number with exactly `fractionDigits` decimals and "." as the mark, halves rounded away from
 * zero. It rounds the digits that a person would write: `toFixed` rounds the binary value, and so
 * makes 1.00 of 1.005.
 */
export function toDecimalText(value: number, fractionDigits: number): string {
  if (!Number.isFinite(value)) return String(value);
  if (Math.abs(value) >= FIRST_WITH_EXPONENT)
    return BigInt(value) + (0).toFixed(fractionDigits).slice(1);
  const units = roundToUnits(Math.abs(value), fractionDigits);
  if (!Number.isSafeInteger(units)) return value.toFixed(fractionDigits);

  const digits = String(units).padStart(fractionDigits + 1, '0');
  const point = digits.length - fractionDigits;
  const sign = value < 0 && units > 0 ? '-' : '';
  const whole = sign + digits.slice(0, point);
  return fractionDigits > 0 ? `${whole}.${digits.slice(point)}` : whole;
}

/**
 * Turns a typed ",50" into "0,50". A field sees "," first, which is no number: it would be dropped,
 * and 50 would remain.
 */
export function completeMark(typed: string): string {
  return typed.replace(/^(?=[.,])/, '0');
}

/**
 * What a field for whole numbers makes of a typed text. A decimal mark ends the number and stays in
 * view: if it were dropped, "200,00" typed key by key would become 20000.
 */
export function takeWholeNumber(typed: string): string {
  const [whole = '', decimals] = completeMark(typed.replace(/[^\d.,]/g, '')).split(/[.,]/);
  return dropLeadingZeros(whole) + (decimals === undefined ? '' : '.');
}

/** "1.000,00" becomes "1000,00": a pasted amount may have its digits in groups of three. */
export function joinGroups(text: string): string {
  return text.replace(/(?<![\d.,])[1-9]\d{0,2}([.,])\d{3}(?:\1\d{3})*(?!\d)/, keepDigits);
}

/** "12.5" becomes "12.50". Typed digits stay as they are: a number may not hold them all. */
export function withTwoDecimals(amount: string): string {
  if (!DIGITS_AND_TWO_DECIMALS.test(amount)) return toDecimalText(Number(amount), 2);
  const [whole, cents = ''] = amount.split('.');
  return `${dropLeadingZeros(whole || '0')}.${cents.padEnd(2, '0')}`;
}

/** Splits every run of digits into groups of three, counted from the run's right end. */
export function groupDigits(text: string, separator: string): string {
  return text.replace(/\d(?=(?:\d{3})+(?!\d))/g, (digit) => digit + separator);
}

export function keepDigits(text: string): string {
  return text.replace(/\D/g, '');
}

/** "007" becomes "7"; a lone "0" stays. */
export function dropLeadingZeros(digits: string): string {
  return digits.replace(/^0+(?=\d)/, '');
}

/** 12.345 with two decimals is 1235. No multiplication: that would round once more. */
function roundToUnits(size: number, fractionDigits: number): number {
  const [mantissa = '', exponent] = size.toExponential().split('e');
  const digits = mantissa.replace('.', '');
  const kept = Number(exponent) + 1 + fractionDigits;
  if (kept < 0) return 0;
  const carry = digits.charAt(kept) >= '5' ? 1 : 0;
  return Number(digits.padEnd(kept, '0').slice(0, kept)) + carry;
}
