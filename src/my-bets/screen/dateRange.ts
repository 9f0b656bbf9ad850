import dayjs from 'dayjs';

/** When the completed bets were placed, in milliseconds. The last day counts whole. */
export interface DateRange {
  from: number;
  to: number;
}

export interface DateFilter {
  range: DateRange;
  /** The last month. */
  defaultRange: DateRange;
}

/** Back to the last month. That is made anew on a later day, or it would miss the newest bets. */
export function resetDates(before: DateFilter | undefined, now: number): DateFilter {
  if (before && dayjs(now).isSame(before.defaultRange.to, 'day')) {
    const { range, defaultRange } = before;
    return range === defaultRange ? before : { range: defaultRange, defaultRange };
  }
  const defaultRange = { from: dayjs(now).subtract(1, 'month').valueOf(), to: now };
  return { range: defaultRange, defaultRange };
}

/** A picked day begins at midnight: that counts as a change only from yesterday on. */
export function isNarrowed({ range, defaultRange }: DateFilter): boolean {
  const yesterday = dayjs(defaultRange.to).subtract(1, 'day');
  const isSame = (date: number, asDefault: number) =>
    dayjs(date).isSame(asDefault, yesterday.isAfter(date, 'day') ? 'day' : 'minute');
  return !isSame(range.from, defaultRange.from) || !isSame(range.to, defaultRange.to);
}
