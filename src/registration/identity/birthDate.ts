import { isDateValid } from '@/identity-documents';
import { PESEL } from '@/session/validation';

/** As typed in three fields. */
export interface BirthDate {
  year: string;
  month: string;
  day: string;
}

const FIRST_BIRTH_YEAR = 1900;
const PESEL_WEIGHTS = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3];

/** By the hundreds of months that are added to a PESEL's month, in twenties. */
const PESEL_CENTURIES = [1900, 2000, 2100, 2200, 1800];

/** A field adds the zero itself when it loses the focus, which a press on a button does not take. */
export function transformThreeFieldDate({ year, month, day }: BirthDate): string {
  return [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');
}

export function isBirthDateValid(date: BirthDate, now: Date): boolean {
  const year = Number(date.year);
  return (
    year >= FIRST_BIRTH_YEAR &&
    year <= now.getFullYear() &&
    isDateValid(transformThreeFieldDate(date), { inPast: true }, now)
  );
}

/** Whether the birthday that makes somebody `age` has come, by the calendar of UTC. */
export function isAtLeast(age: number, { year, month, day }: BirthDate, now: Date): boolean {
  const birthday = Date.UTC(Number(year) + age, Number(month) - 1, Number(day));
  return birthday <= now.getTime();
}

/** The month says the century too. The day may be none of that month: real numbers have such days. */
export function extractDateFromPesel(pesel: string): BirthDate | undefined {
  if (!PESEL.test(pesel)) return undefined;
  const monthCode = Number(pesel.slice(2, 4));
  const month = monthCode % 20;
  const century = PESEL_CENTURIES[Math.floor(monthCode / 20)];
  if (century === undefined || month < 1 || month > 12) return undefined;
  return {
    year: String(century + Number(pesel.slice(0, 2))),
    month: String(month).padStart(2, '0'),
    day: pesel.slice(4, 6),
  };
}

export function isPeselValid(pesel: string): boolean {
  const day = Number(extractDateFromPesel(pesel)?.day);
  if (!(day >= 1 && day <= 31)) return false;
  const sum = PESEL_WEIGHTS.reduce((total, weight, i) => total + weight * Number(pesel[i]), 0);
  return Number(pesel[10]) === (10 - (sum % 10)) % 10;
}
