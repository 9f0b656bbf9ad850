import { DATE_FORMATS, useDateFormats } from '@/app/format';

/** Writes a day of the date filter: always as a date, never as "today". */
export function useDayText() {
  const { getFormattedDate } = useDateFormats();
  return (date: number) => getFormattedDate(date, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR, true);
}
