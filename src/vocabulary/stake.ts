import { withTwoDecimals } from '@/kit/decimal';

/** A stake as it travels to the back end, in every language: "10.00". */
export function formatStakeNumber(value: number | string): string {
  return withTwoDecimals(String(value));
}

export function isSameStake(one: number | string, other: number | string): boolean {
  return formatStakeNumber(one) === formatStakeNumber(other);
}

/** A multiplier of 1.15 is a booster of 15. */
export function formatBoosterPercentage(multiplier?: number | null): number {
  return multiplier ? Math.round(multiplier * 100 - 100) : 0;
}
