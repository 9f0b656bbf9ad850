import dayjs from 'dayjs';

const WEEKS = 6;
const DAYS_IN_WEEK = 7;

/** The days that may be picked, both ends included. In milliseconds; only the local day counts. */
export interface DayBounds {
  minDate?: number;
  maxDate?: number;
}

/**
 * The local midnights of a month's days, in weeks from Monday, with null for other months' days.
 * Always six weeks, so that the arrows stay under the finger in a sheet.
 */
export function getWeeks(month: number): (number | null)[][] {
  const first = dayjs(month).startOf('month');
  const blanks = (first.day() + 6) % DAYS_IN_WEEK;

  return Array.from({ length: WEEKS }, (_week, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (_day, weekday) => {
      const day = week * DAYS_IN_WEEK + weekday - blanks + 1;
      return day >= 1 && day <= first.daysInMonth() ? first.date(day).valueOf() : null;
    }),
  );
}

export function isInBounds(day: number, { minDate = day, maxDate = day }: DayBounds): boolean {
  return !dayjs(day).isBefore(minDate, 'day') && !dayjs(day).isAfter(maxDate, 'day');
}

/**
 * The month that is so many months away, or the last one within the bounds. Nothing if that is the
 * present month.
 */
export function turnMonth(month: number, months: number, bounds: DayBounds): number | undefined {
  const { minDate = -Infinity, maxDate = Infinity } = bounds;
  const wanted = dayjs(month).add(months, 'month').valueOf();
  const turned = Math.min(Math.max(wanted, minDate), maxDate);
  return dayjs(turned).isSame(month, 'month') ? undefined : turned;
}
