import { FILTER_TIME_IDS as FILTER, type FilterTimeId } from '@/vocabulary';

const HOUR_MS = 3_600_000;

/** Whether a start lies in a time filter's window. Days are local, weeks begin on Monday. */
export function filterByFilterTime(start: Date, filter: FilterTimeId, now: Date): boolean {
  const withinHours = (hours: number) =>
    start >= now && start.getTime() <= now.getTime() + hours * HOUR_MS;
  const midnight = (daysAhead: number) =>
    new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysAhead);
  const withinDays = (first: number, count: number) =>
    start >= midnight(first) && start < midnight(first + count);
  const monday = -((now.getDay() + 6) % 7);

  switch (filter) {
    case FILTER.ALL:
      return true;
    case FILTER.ONE_HOUR:
      return withinHours(1);
    case FILTER.THREE_HOURS:
      return withinHours(3);
    case FILTER.SIX_HOURS:
      return withinHours(6);
    case FILTER.TWELVE_HOURS:
      return withinHours(12);
    case FILTER.TODAY:
      return withinDays(0, 1);
    case FILTER.TOMORROW:
      return withinDays(1, 1);
    case FILTER.THREE_DAYS:
      return withinDays(0, 3);
    case FILTER.THIS_WEEK:
      return withinDays(monday, 7);
    case FILTER.NEXT_WEEK:
      return withinDays(monday + 7, 7);
  }
}

/** The same question about an end, such as the time of an outright's result. @public */
export const getEndDateWithLimit = (end: Date, filter: FilterTimeId, now: Date): boolean =>
  filterByFilterTime(end, filter, now);
