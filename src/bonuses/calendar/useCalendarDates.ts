/*
 * Tells from the start and length flags whether today and tomorrow belong to the calendar.
 * Tomorrow is asked separately, so that the cards announce no next gift on the last day.
 */
import { featureSelector, FEATURES, featureTextSelector, useFeaturesStore } from '@/app/flags';
import { useToday } from '@/kit/clock';
import { isCalendarDay } from './advent/adventDays';
import { addDays } from './localDays';

/** When the calendar runs, by its flags. */
export function useCalendarDates() {
  const start = useFeaturesStore(featureTextSelector(FEATURES.CALENDAR_DATE));
  const count = Number(useFeaturesStore(featureSelector(FEATURES.CALENDAR_DAYS_COUNT)));
  const today = new Date(useToday());
  return {
    start,
    count,
    hasToday: isCalendarDay(start, count, today),
    hasTomorrow: isCalendarDay(start, count, addDays(today, 1)),
  };
}
