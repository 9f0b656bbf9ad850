import 'dayjs/locale/en-gb';
import 'dayjs/locale/pl';
import dayjs from 'dayjs';

export const DATE_FORMATS = {
  FORMAT_DAY_MONTH_YEAR: 'DD MMM YYYY',
  FORMAT_DAY_MONTH: 'DD MMM',
  /** "1 stycznia", within a sentence. */
  FORMAT_DAY_IN_SENTENCE: 'D MMMM',
  FORMAT_HH_MM: 'HH:mm',
  FORMAT_HH_MM_SS: 'HH:mm:ss',
  FORMAT_DAY_MONTH_HH_MM: 'DD MMM, HH:mm',
  FORMAT_HH_MM_DAY_MONTH_YEAR: 'HH:mm DD MMM YYYY',
  FORMAT_YEAR_MONTH_DAY: 'YYYY-MM-DD',
  FORMAT_DAY_MONTH_YEAR_HH_MM_SS: 'DD MMM YYYY | HH:mm:ss',
  FORMAT_DAY_MONTH_YEAR_HH_MM: 'DD MMM YYYY | HH:mm',
  FORMAT_DAY_MONTH_YEAR_HH_MM_V2: 'DD MMM YYYY | HH:mm',
  FORMAT_BASIC_YEAR_MONTH_DAY: 'YYYY-MM-DD',
} as const;

export type DateInput = dayjs.ConfigType;

/** Who reads the date, and when. */
export type DateReader = { language: string; now: number; t: (key: string) => string };

const NEAR_DAY_KEYS = new Map([
  [-1, 'sb_base:yesterday'],
  [0, 'sb_base:today'],
  [1, 'sb_base:tomorrow'],
]);

/** The date by the pattern alone. Like the two below, it gives "" for an unreadable date. */
export function formatDate(date: DateInput, pattern: string, language: string): string {
  const locale = language === 'en' ? 'en-gb' : 'pl';
  return readDate(date)?.locale(locale).format(pattern) ?? '';
}

/** "Yesterday", "Today" or "Tomorrow"; any other day by the pattern. */
export function formatDay(date: DateInput, pattern: string, reader: DateReader): string {
  return getNearDayName(date, reader) ?? formatDate(date, pattern, reader.language);
}

/** "Today | 18:30" for the three nearest days; any other by the pattern. */
export function formatDayAndTime(date: DateInput, pattern: string, reader: DateReader): string {
  const dayName = getNearDayName(date, reader);
  return dayName
    ? `${dayName} | ${formatDate(date, DATE_FORMATS.FORMAT_HH_MM, reader.language)}`
    : formatDate(date, pattern, reader.language);
}

function getNearDayName(date: DateInput, { now, t }: DateReader): string | undefined {
  const day = readDate(date)?.startOf('day');
  // Rounded: where summer time begins at midnight, as in Cairo, that day has only 23 hours.
  const distance = day && Math.round(day.diff(dayjs(now).startOf('day'), 'day', true));
  const key = distance === undefined ? undefined : NEAR_DAY_KEYS.get(distance);
  return key && t(key);
}

function readDate(date: DateInput): dayjs.Dayjs | undefined {
  // The library reads a missing date as now.
  if (date === undefined) return undefined;
  const read = dayjs(date);
  return Number.isNaN(read.valueOf()) ? undefined : read;
}
