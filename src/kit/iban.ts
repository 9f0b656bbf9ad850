import { isValidIBAN as isValidCompactIBAN } from 'ibantools';

/** Checks the country's length and the check digits; blanks are ignored. */
export function isValidIBAN(iban: string): boolean {
  return isValidCompactIBAN(iban.replace(/\s/g, ''));
}
