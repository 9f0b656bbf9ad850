/*
 * Checks how dates read near today, in each language and when they are unreadable. The reader is
 * built by hand with a fixed moment and a translation that returns the bare key.
 */
import { DATE_FORMATS, formatDate, formatDay, formatDayAndTime } from './dates';

const PATTERN = DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM;
const readerAt = (now: string) => ({
  language: 'pl',
  now: new Date(now).getTime(),
  t: (key: string) => key.replace('sb_base:', ''),
});

// Calendar days count, not hours: from 23:55 to 00:01 is six minutes, yet it reads "tomorrow". Two
// days away, the pattern takes over, and then `formatDay` shows the time too.
test.each([
  ['2026-10-14T00:05', '2026-10-13T23:59', 'yesterday | 23:59', 'yesterday'],
  ['2026-10-14T00:05', '2026-10-14T23:59', 'today | 23:59', 'today'],
  ['2026-10-14T23:55', '2026-10-15T00:01', 'tomorrow | 00:01', 'tomorrow'],
  ['2026-12-31T12:00', '2027-01-01T18:30', 'tomorrow | 18:30', 'tomorrow'],
  ['2026-10-14T23:55', '2026-10-16T00:01', '16 paź 2026 | 00:01', '16 paź 2026 | 00:01'],
  ['2026-10-14T00:05', '2026-10-12T23:59', '12 paź 2026 | 23:59', '12 paź 2026 | 23:59'],
])('at %s, %s reads "%s"', (now, date, withTime, dayOnly) => {
  expect(formatDayAndTime(date, PATTERN, readerAt(now))).toBe(withTime);
  expect(formatDay(date, PATTERN, readerAt(now))).toBe(dayOnly);
});

// Any language but "en" falls back to Polish, hence the Polish month for "de".
test.each([
  ['pl', '05 paź'],
  ['en', '05 Oct'],
  ['de', '05 paź'],
])('months are named for the language %s', (language, expected) => {
  // Months count from 0 in this constructor, so 9 is October.
  expect(formatDate(new Date(2026, 9, 5), DATE_FORMATS.FORMAT_DAY_MONTH, language)).toBe(expected);
});

test.each([
  ['pl', '1 stycznia'],
  ['en', '1 January'],
])('within a sentence a day reads as it is spoken in the language %s', (language, expected) => {
  const day = formatDate(new Date(2027, 0, 1), DATE_FORMATS.FORMAT_DAY_IN_SENTENCE, language);
  expect(day).toBe(expected);
});

test.each([undefined, null, '', 'soon', new Date(NaN)])(
  '%p is no date and shows nothing',
  (date) => {
    // An empty text would make `now` NaN, so a real moment replaces it.
    expect(formatDayAndTime(date, PATTERN, { ...readerAt(''), now: Date.now() })).toBe('');
  },
);
