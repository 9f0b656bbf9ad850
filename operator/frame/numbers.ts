/** To two decimals, halves upwards. The nudge undoes binary fractions such as 1.005 = 1.00499… */
export function round2(value: number) {
  return Math.round(value * 100 + 1e-6) / 100;
}

/** As customers read it: 1250,00. */
export function amountText(amount: number) {
  return amount.toFixed(2).replace('.', ',');
}

export function clamp(value: number, low: number, high: number) {
  return Math.min(Math.max(value, low), high);
}

export function sumOf<T>(items: readonly T[], valueOf: (item: T) => number) {
  return items.reduce((sum, item) => sum + valueOf(item), 0);
}

export function productOf(values: readonly number[]) {
  return values.reduce((product, value) => product * value, 1);
}

export function times<T>(count: number, make: (index: number) => T): T[] {
  return Array.from({ length: count }, (_, index) => make(index));
}
