/*
 * Draws the calendar as a grid: a row of weekday names, then a row for each week. A hook gathers
 * the calendar's dates, the received gifts, today's state, the document's actions and the opened
 * days, gives each day its status and cuts the days into weeks. The component only lays out the
 * result.
 */
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { findAction, useCalendarTodayAction } from '../calendarConfig';
import { openedDayKeysSelector, useCalendarStore } from '../calendarStore';
import { toCalendarDateKey } from '../localDays';
import { useCalendarDates } from '../useCalendarDates';
import { useReceivedGifts } from '../useReceivedGifts';
import { useTodaysGift } from '../useTodaysGift';
import { createCalendarDays, getAdventWeeks, markAdventDays } from './adventDays';
import { CalendarAdventDay } from './CalendarAdventDay';

/**
 * Monday comes first, to match the columns of `getAdventWeeks`. The names are also the last part
 * of the translation keys.
 */
const CALENDAR_WEEKDAY_KEYS = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
];

/** The days of the calendar in their weeks. */
export function CalendarAdvent() {
  const { t } = useRazoruzuTranslation();
  const weeks = useCalendarAdventWeeks();
  return (
    <Box className="w-full max-w-[448px] gap-1 self-center" testID="calendar-days">
      <Box className="flex-row gap-1">
        {CALENDAR_WEEKDAY_KEYS.map((label) => (
          <Text key={label} className="flex-1 text-center leading-6 font-bold text-primary">
            {t(`sb_base:calendar.weekdays.${label}`)}
          </Text>
        ))}
      </Box>
      {weeks.map((week, row) => (
        <Box key={row} className="flex-row items-start gap-1">
          {week.map((cell, place) => (
            // A border would widen the column if the day were the column itself.
            <Box key={place} className="flex-1">
              {cell && <CalendarAdventDay day={cell.day} status={cell.status} />}
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

function useCalendarAdventWeeks() {
  const { start, count } = useCalendarDates();
  const { activeGifts, pastGifts, isKnown } = useReceivedGifts();
  const { today, isOpenable } = useTodaysGift();
  const actions = useCalendarTodayAction().config.data;
  const customerId = useAuthStore(customerIdSelector);
  const openedDays = useCalendarStore(openedDayKeysSelector(customerId));
  // Without a start no day has a date, and only the weekday names are drawn. The check has to stay
  // below the hooks, which React needs in the same order on each render.
  if (!start) return [];

  const days = markAdventDays(createCalendarDays(count), {
    start,
    activeGifts,
    pastGifts,
    isKnown,
    // The opened day alone is not enough: the document must hold an action for it. A day opened
    // for an ordinary gift that then went unused stays missed.
    hasOpenedAction: (day) =>
      openedDays.includes(toCalendarDateKey(day)) && findAction(actions, day) !== undefined,
    isOpenable,
    now: today,
  });
  return getAdventWeeks(start, days);
}
