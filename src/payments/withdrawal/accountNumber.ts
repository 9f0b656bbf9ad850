/** As on a statement: the two check digits, then groups of four. */
export function formatAccountNumber(number: string): string {
  return number.replace(/^PL/i, '').replace(/\B(?=(\d{4})+$)/g, ' ');
}
