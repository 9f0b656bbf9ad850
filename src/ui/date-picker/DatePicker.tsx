/*
 * Draws one month as a grid of pressable days, with arrows that turn it by a month or a year. The
 * only state is the month on show; the marked day belongs to the caller, so a press goes out
 * through `onChange` and the mark moves once a new `date` comes back. `getWeeks` lays out the
 * grid, while `isInBounds` and `turnMonth` decide which days and arrows can be pressed.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { formatDate } from '@/app/format';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { useToday } from '@/kit/clock';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '../chevron';
import { type DayBounds, getWeeks, isInBounds, turnMonth } from './monthGrid';

/**
 * Steps in months. `Arrow` reads its looks from them too: the sign gives the direction, and a step
 * of more than one month gets a second chevron.
 */
const TURNS = {
  previousYear: -12,
  previousMonth: -1,
  nextMonth: 1,
  nextYear: 12,
};

interface DatePickerProps extends DayBounds {
  /** The marked day. The calendar opens on its month. */
  date: number;
  /** Hears the local midnight at which the picked day begins. */
  onChange: (date: number) => void;
  disabled?: boolean;
  testID?: string;
}

/** A month's calendar on which one day is picked. */
export function DatePicker({ date, onChange, disabled, testID, ...bounds }: DatePickerProps) {
  const language = useLanguage();
  // `date` counts only on the first render: a later one moves the mark but does not turn the
  // calendar. Any time within a month can stand for it, as the grid starts from the month's first
  // day.
  const [month, setMonth] = useState(date);
  const today = useToday();
  const weeks = getWeeks(month);

  // An arrow with nowhere to go gets no `onPress`, and that disables it. If `maxDate` lies in
  // March 2030, "nextYear" leads from January 2030 to March, and from March it is disabled.
  const arrow = (turn: keyof typeof TURNS) => {
    // Compared with `undefined` below, not tested for truth, because 0 is a valid time.
    const turned = disabled ? undefined : turnMonth(month, TURNS[turn], bounds);
    return (
      <Arrow turn={turn} onPress={turned === undefined ? undefined : () => setMonth(turned)} />
    );
  };

  // `day` is a local midnight from `getWeeks`, and `onChange` gets it unchanged.
  const cell = (day: number) => {
    // Compared by day: a `date` of 18:00 still marks its cell, which holds 00:00.
    const isMarked = dayjs(day).isSame(date, 'day');
    const isOffered = isInBounds(day, bounds);
    return (
      <TouchableView
        aria-label={formatDate(day, 'D MMMM YYYY', language)}
        aria-pressed={isMarked}
        disabled={disabled || !isOffered}
        onPress={() => onChange(day)}
        className={cn(
          'flex-1 items-center justify-center rounded-sm',
          dayjs(day).isSame(today, 'day') && 'border border-border',
          isMarked && 'bg-primary',
        )}
      >
        <Text
          className={cn(
            !isOffered && 'text-base-200',
            isMarked && 'font-semibold text-primary-foreground',
          )}
        >
          {dayjs(day).date()}
        </Text>
      </TouchableView>
    );
  };

  // Rows and cells are keyed by position, since blanks are all null and could not be told apart by
  // value.
  return (
    <Box
      role="group"
      aria-disabled={disabled}
      className={cn(disabled && 'opacity-50')}
      testID={testID}
    >
      <Box className="flex-row items-center">
        {arrow('previousYear')}
        {arrow('previousMonth')}
        <Box aria-live="polite" className="flex-1">
          <Text className="text-center font-semibold capitalize">
            {formatDate(month, 'MMMM YYYY', language)}
          </Text>
        </Box>
        {arrow('nextMonth')}
        {arrow('nextYear')}
      </Box>
      <Box aria-hidden className="flex-row py-1">
        {/* A month's second week has no blanks. */}
        {weeks[1]?.map((day) => (
          <Text key={day} className="flex-1 text-center text-md text-base-100 capitalize">
            {formatDate(day, 'ddd', language)}
          </Text>
        ))}
      </Box>
      {weeks.map((days, week) => (
        <Box key={week} className="h-10 flex-row">
          {days.map((day, weekday) => (
            <Box key={weekday} className="flex-1">
              {day !== null && cell(day)}
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}

function Arrow({ turn, onPress }: { turn: keyof typeof TURNS; onPress?: () => void }) {
  const { t } = useRazoruzuTranslation();
  const direction = TURNS[turn] < 0 ? 'left' : 'right';
  const isYear = Math.abs(TURNS[turn]) > 1;

  return (
    <TouchableView
      role="button"
      aria-label={t(`sb_base:datePicker.${turn}`)}
      disabled={!onPress}
      onPress={onPress}
      className={cn('size-11 flex-row items-center justify-center', !onPress && 'opacity-30')}
      testID={`datePicker-${turn}`}
    >
      <Chevron direction={direction} />
      {isYear && <Chevron direction={direction} style={{ marginLeft: -17 }} />}
    </TouchableView>
  );
}
