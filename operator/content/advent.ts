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
    /** The day whose gift is a free bet, counted from 0, and when it ends. */
    giftDay() {
      const midnight = addDays(new Date(clock.now()), 0);
      const index = days.findIndex((day) => day.getTime() === midnight.getTime());
      if (index < 0 || hasAction(index)) return undefined;
      return { index, endMs: addDays(midnight, 1).getTime() };
    },
  };
}

const addDays = (date: Date, count: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + count);

const dayText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
