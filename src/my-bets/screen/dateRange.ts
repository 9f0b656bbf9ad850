import dayjs from 'dayjs';

/** When the completed bets were placed, in milliseconds. The last day counts whole. */
export interface DateRange {
  from: number;
  to: number;
}

/** The last month, but for the ends that the customer has chosen. */
export const getRange = (chosen: Partial<DateRange>, now: number): DateRange => ({
  from: dayjs(now).subtract(1, 'month').valueOf(),
  to: now,
  ...chosen,
});

/**
 * Whether the chosen dates differ from the default range. That ends now, while a picked day begins
 * at midnight: so from yesterday on even the same day counts as a change.
 */
export function isNarrowed(chosen: Partial<DateRange>, now: number): boolean {
  const lastMonth = getRange({}, now);
  const yesterday = dayjs(now).subtract(1, 'day');
  const isSame = (date: number, asDefault: number) =>
    dayjs(date).isSame(asDefault, yesterday.isAfter(date, 'day') ? 'day' : 'minute');
  const { from, to } = getRange(chosen, now);
  return !isSame(from, lastMonth.from) || !isSame(to, lastMonth.to);
}
