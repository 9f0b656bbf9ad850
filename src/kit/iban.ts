import { isValidIBAN as isValidCompactIBAN } from 'ibantools';

/** Checks the country's length and the check digits; blanks are ignored. */
export function isValidIBAN(iban: string): boolean {
  return isValidCompactIBAN(iban.replace(/\s/g, ''));
}

/** As on a statement: the two check digits, then groups of four. */
export function formatAccountNumber(number: string): string {
  return number.replace(/^PL/i, '').replace(/\B(?=(\d{4})+$)/g, ' ');
}
