import type { OfferItemBase } from '@/session/balance';
import {
  isCalendarOfferExpired,
  isChristmasDayClaimedSelector,
  isChristmasOfferForDay,
} from '../christmasOffers';
import { addDays, isSameLocalDay } from '../localDays';

const CALENDAR_DAY_STATUS = {
  /** Today, and its gift has not been received. */
  AVAILABLE: 'AVAILABLE',
  CLAIMED: 'CLAIMED',
  /** Still to come. */
  LOCKED: 'LOCKED',
  /** Past, and its gift was not received. */
  MISSED: 'MISSED',
  /** Past, and opened. It held an action, of which no offer tells what became of it. */
  OPENED: 'OPENED',
  /** Not to come any more, but what the customer has received is not known. */
  UNKNOWN: 'UNKNOWN',
} as const;

export interface CalendarDay {
  /** Its place in the calendar, from 1. */
  day: number;
  status: keyof typeof CALENDAR_DAY_STATUS;
}

/** A day, or null where the first and the last week have none. */
type AdventCell = CalendarDay | null;

const DAYS_PER_WEEK = 7;

/** As many locked days as the whole part of the flag "calendarDaysCount" says. */
export function createCalendarDays(count: number): CalendarDay[] {
  const length = Math.max(Math.trunc(count) || 0, 0);
  return Array.from({ length }, (_, index) => ({
    day: index + 1,
    status: CALENDAR_DAY_STATUS.LOCKED,
  }));
}

/** Local midnight of the calendar's day. `start` is the flag "calendarDate": year-month-day. */
function getCalendarDate(start: string, day: number): Date {
  const [year = NaN, month = NaN, date = NaN] = start.split('-').map(Number);
  return addDays(new Date(year, month - 1, date), day - 1);
}

/** If the flags cannot be read, any day may belong to the calendar. */
export function isCalendarDay(start: string | undefined, count: number, date: Date): boolean {
  if (!start) return true;
  return !(date < getCalendarDate(start, 1) || date >= getCalendarDate(start, count + 1));
}

export function buildAdventDays(
  days: readonly CalendarDay[],
  isClaimed: (date: Date) => boolean,
  start: string,
  now: Date,
): CalendarDay[] {
  return days.map((entry) => {
    const date = getCalendarDate(start, entry.day);
    // Not `date > now`: for a start that cannot be read every comparison is false, and the day has
    // to stay locked.
    if (!(date <= now)) return entry;
    if (isClaimed(date)) return { ...entry, status: CALENDAR_DAY_STATUS.CLAIMED };
    const isToday = isSameLocalDay(date.getTime(), now);
    return { ...entry, status: CALENDAR_DAY_STATUS[isToday ? 'AVAILABLE' : 'MISSED'] };
  });
}

/** What became of each day, by the gifts that the customer has received. */
export function markAdventDays(
  days: readonly CalendarDay[],
  calendar: {
    start: string;
    activeGifts: readonly OfferItemBase[];
    pastGifts: readonly OfferItemBase[];
    /** Whether both lists have arrived. */
    isKnown: boolean;
    /** The customer has seen what the editor had in store for that day. */
    hasOpenedAction: (day: Date) => boolean;
    /** Today's gift waits to be opened. */
    isOpenable: boolean;
    now: Date;
  },
): CalendarDay[] {
  const { start, activeGifts, pastGifts, isKnown, hasOpenedAction, isOpenable, now } = calendar;
  const gifts = [...activeGifts, ...pastGifts];

  function isClaimed(date: Date) {
    const isToday = isSameLocalDay(date.getTime(), now);
    return isChristmasDayClaimedSelector(isToday ? activeGifts : gifts, date);
  }

  const todaysGift = gifts.find((gift) => isChristmasOfferForDay(gift, now));
  return buildAdventDays(days, isClaimed, start, now).map((entry) => {
    const { status } = entry;
    if (status === CALENDAR_DAY_STATUS.LOCKED) return entry;
    if (status === CALENDAR_DAY_STATUS.AVAILABLE && isOpenable) return entry;
    if (
      status === CALENDAR_DAY_STATUS.MISSED &&
      hasOpenedAction(getCalendarDate(start, entry.day))
    ) {
      return { ...entry, status: CALENDAR_DAY_STATUS.OPENED };
    }
    if (!isKnown) return { ...entry, status: CALENDAR_DAY_STATUS.UNKNOWN };
    if (status !== CALENDAR_DAY_STATUS.AVAILABLE) return entry;
    // Far from the operator's zone the day's gift can have been taken on the evening before.
    if (!todaysGift) return { ...entry, status: CALENDAR_DAY_STATUS.UNKNOWN };
    const isExpired = isCalendarOfferExpired(todaysGift.offerStatus);
    return { ...entry, status: CALENDAR_DAY_STATUS[isExpired ? 'MISSED' : 'CLAIMED'] };
  });
}

/** Rows of seven cells, from Monday to Sunday. */
export function getAdventWeeks(start: string, days: readonly CalendarDay[]): AdventCell[][] {
  const firstWeekday = (getCalendarDate(start, 1).getDay() + 6) % DAYS_PER_WEEK || 0;
  const cellCount = Math.ceil((firstWeekday + days.length) / DAYS_PER_WEEK) * DAYS_PER_WEEK;
  const cells = Array.from({ length: cellCount }, (_, cell) => days[cell - firstWeekday] ?? null);
  return Array.from({ length: cellCount / DAYS_PER_WEEK }, (_, week) =>
    cells.slice(week * DAYS_PER_WEEK, (week + 1) * DAYS_PER_WEEK),
  );
}
