import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { useCalendarGiftCardCountdown } from './useCalendarGiftCardCountdown';

interface Props {
  /** Today's gift is gone: the time is that until the next one. */
  isDisabled?: boolean;
  /** Of today's gift, if it has an end. */
  endMs?: number | null;
}

export function CalendarGiftCardCountdown({ isDisabled = false, endMs }: Props) {
  const { t } = useRazoruzuTranslation();
  const timeLeft = useCalendarGiftCardCountdown(endMs);
  return (
    <Box className="flex-row items-center justify-center gap-1">
      <Text className="text-md leading-5 font-medium">
        {t(
          isDisabled
            ? 'sb_base:calendar.giftCard.availableFor'
            : 'sb_base:calendar.giftCard.availableThrough',
        )}
      </Text>
      <Text
        className={cn(
          'text-md leading-5 font-medium tabular-nums',
          isDisabled ? 'text-muted-foreground' : 'text-yellow-400',
        )}
      >
        {timeLeft}
      </Text>
    </Box>
  );
}
