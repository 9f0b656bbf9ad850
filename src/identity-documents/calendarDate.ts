/** The form only. */
export const CALENDAR_DATE = /^(\d{4})-(\d{2})-(\d{2})$/;

/**
 * Is the "YYYY-MM-DD" a day of the calendar, before today (`inPast`) or not before it? An empty
 * text counts as one: whether it may stay empty is another rule.
 */
export function isDateValid(text: string, { inPast }: { inPast: boolean }, now: Date): boolean {
  if (!text) return true;
  const [, year = 0, month = 0, day = 0] = CALENDAR_DATE.exec(text)?.map(Number) ?? [];
  const midnight = new Date(year, month - 1, day);
  // 30 February would roll over into March.
  if (midnight.getMonth() !== month - 1 || midnight.getDate() !== day || !year) return false;

  const isBeforeToday = midnight < new Date(now.getFullYear(), now.getMonth(), now.getDate());
  return isBeforeToday === inPast;
}
