import { toDecimalText } from '@/kit/decimal';

/** Two decimals and "." in every language. */
export function formatOdds(odds: number | string): string {
  return toDecimalText(Number(odds), 2);
}
