/** A typed limit without leading zeros, and no higher than the platform takes. */
export function capLimit(text: string, maxValue: number): string {
  const number = text.replace(/[^\d.]/g, '').replace(/^0+(?=\d)/, '');
  // A maximum of 0 says that there is none.
  return maxValue && Number(number) > maxValue ? String(maxValue) : number;
}
