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

/** A picked day begins at midnight: that counts as a change only from yesterday on. */
export function isNarrowed(chosen: Partial<DateRange>, now: number): boolean {
  const lastMonth = getRange({}, now);
  const yesterday = dayjs(now).subtract(1, 'day');
  const isSame = (date: number, asDefault: number) =>
    dayjs(date).isSame(asDefault, yesterday.isAfter(date, 'day') ? 'day' : 'minute');
  const { from, to } = getRange(chosen, now);
  return !isSame(from, lastMonth.from) || !isSame(to, lastMonth.to);
}
