/*
 * Draws one day of the grid: its number and, below it, the icon of its status. The looks come from
 * a table keyed by status, so the component has no cases of its own.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Check, Close, GiftOutlineIcon, type IconComponent, LockBetIcon } from '@/ui/icons';
import type { CalendarDay } from './adventDays';

interface DayLook {
  /**
   * Left out where a status has no icon. The space below the number keeps its height, so the
   * numbers stay in line.
   */
  Icon?: IconComponent;
  size?: number;
  color?: string;
  box: string;
}

const MUTED = '#adc9da';

/**
 * Typed by the status itself: a new status does not compile until it has a look here.
 */
const CALENDAR_DAY_STATUS_VISUALS: Record<CalendarDay['status'], DayLook> = {
  CLAIMED: { Icon: Check, size: 11, color: '#30cb49', box: 'bg-success-muted border-divider-2' },
  MISSED: { Icon: Close, size: 10, color: MUTED, box: 'bg-base-200/40 border-divider-2' },
  OPENED: { Icon: Check, size: 11, color: MUTED, box: 'bg-base-900 border-divider-2' },
  AVAILABLE: {
    Icon: GiftOutlineIcon,
    size: 16,
    color: MUTED,
    box: 'bg-base-900 border-2 border-primary',
  },
  UNKNOWN: { box: 'bg-base-900 border-divider-2' },
  LOCKED: { Icon: LockBetIcon, size: 16, color: MUTED, box: 'bg-base-900 border-divider-2' },
};

/**
 * Read out as a single image, the number and the translated status, since the icon has no words.
 */
export function CalendarAdventDay({ day, status }: CalendarDay) {
  const { t } = useRazoruzuTranslation();
  const { Icon, size, color, box } = CALENDAR_DAY_STATUS_VISUALS[status];
  return (
    <Box
      accessible
      role="img"
      aria-label={`${day}: ${t(`sb_base:calendar.day.${status}`)}`}
      className={cn('aspect-[0.889] items-center justify-center gap-1 rounded-md border', box)}
      testID={`calendar-day-${day}`}
    >
      <Text className="text-xl leading-5 font-bold text-white">{day}</Text>
      <Box className="h-4 justify-center">{Icon && <Icon width={size} color={color} />}</Box>
    </Box>
  );
}
