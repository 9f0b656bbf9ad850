/** What a limit's field makes of a typed text: a whole number, at most the platform's maximum. */
export function capLimit(text: string, maxValue: number): string {
  const number = text.replace(/[^\d.]/g, '').replace(/^0+(?=\d)/, '');
  // A maximum of 0 says that there is none.
  return maxValue && Number(number) > maxValue ? String(maxValue) : number;
}
