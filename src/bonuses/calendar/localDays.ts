import { formatDate } from '@/app/format';

/** The calendar goes by the local days of the phone. */
export function isSameLocalDay(instantMs: number, date: Date): boolean {
  return new Date(instantMs).toDateString() === date.toDateString();
}

/** The local midnight at which the day begins that comes so many days after the date's own. */
export function addDays(date: Date, days: number): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

/** "05.12.2025", as opened days are stored. */
export function toCalendarDateKey(date: Date): string {
  return formatDate(date, 'DD.MM.YYYY', 'pl');
}
