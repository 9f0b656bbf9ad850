import type { Frame } from '../frame/frame';
import { times } from '../frame/numbers';

const DAYS = 24;
const PAST_DAYS = 5;
const ACTION_EVERY = 6;

/**
 * The advent calendar, which began five days ago. Most days have a free bet as their gift; the first
 * and every sixth after it have an action. Days begin at the machine's own midnight: the app goes by
 * the phone's, which is the same.
 */
export function createAdvent({ clock }: Frame) {
  const firstDay = addDays(new Date(clock.now()), -PAST_DAYS);
  const days = times(DAYS, (index) => addDays(firstDay, index));
  const hasAction = (index: number) => index % ACTION_EVERY === 0;

  return {
    features: { calendarDate: dayText(firstDay), calendarDaysCount: String(DAYS) },
    /** `calendar.json` */
    document: {
      days: days
        .filter((_, index) => hasAction(index))
        .map((day) => ({
          date: dayText(day),
          amount: '50 PLN',
          description:
            'Postaw dziś kupony za co najmniej 100 PLN. Jutro rano dodamy Ci freebet o wartości 50 PLN.',
        })),
    },
    /** The day whose gift is a free bet, counted from 0, and when the gift can end: on the next day. */
    giftDay() {
      const midnight = addDays(new Date(clock.now()), 0);
      const index = days.findIndex((day) => day.getTime() === midnight.getTime());
      if (index < 0 || hasAction(index)) return undefined;
      const nextDay = addDays(midnight, 1);
      const at = (hour: number, minute: number) => new Date(nextDay).setHours(hour, minute);
      return { index, endsMs: [at(0, 0), at(12, 0), at(23, 59)] as const };
    },
  };
}

const addDays = (date: Date, count: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + count);

const dayText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
