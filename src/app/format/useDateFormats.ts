/*
 * Ties the date functions to the customer's language, translations and current day, so a component
 * passes only a date and a pattern.
 */
import { useToday } from '@/kit/clock';
import { useLanguage, useRazoruzuTranslation } from '../i18n';
import { formatDate, formatDay, formatDayAndTime, type DateInput } from './dates';

/** Writes dates in the customer's language. */
export function useDateFormats() {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const reader = { language, t, now: useToday() };

  return {
    // With `isPlain` even today's date is written by the pattern, without a day name.
    getFormattedDate: (date: DateInput, pattern: string, isPlain = false) =>
      isPlain ? formatDate(date, pattern, language) : formatDayAndTime(date, pattern, reader),
    getFormattedDateWithoutTime: (date: DateInput, pattern: string) =>
      formatDay(date, pattern, reader),
  };
}
