/*
 * Shows one received gift as a card, with status and day on the left, amount and kind on the
 * right. The reward comes ready from toCalendarRewards, so nothing is decided here but its looks.
 */
import { formatDate, useCurrencyAmount } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { CalendarRewardsDecor } from '@/ui/icons';
import { OfferKind } from '../OfferKind';
import type { CalendarReward } from './calendarRewards';
import { CalendarRewardsFrame } from './CalendarRewardsFrame';

export function CalendarRewardsItem({ reward }: { reward: CalendarReward }) {
  // Number and currency come from the same call and belong side by side: the reward itself carries
  // no currency.
  const { formattedAmount, currency } = useCurrencyAmount(reward.amount);
  return (
    <CalendarRewardsFrame ornament={<CalendarRewardsDecor />} testID="calendar-reward">
      <Box className="gap-2">
        <CalendarRewardsStatusBadge isClaimed={reward.isClaimed} />
        <Text className="leading-5 text-muted-foreground">
          {formatDate(reward.activationTime, 'DD.MM', 'pl')}
        </Text>
      </Box>
      <Box className="items-end">
        <Text className="text-4xl leading-8 font-bold text-primary italic">
          {formattedAmount} {currency}
        </Text>
        <OfferKind isBonus={reward.isBonus} iconSize={16} className="text-md leading-4" />
      </Box>
    </CalendarRewardsFrame>
  );
}

/**
 * "Claimed" covers every status that isCalendarOfferExpired does not match, so the grey badge
 * marks expired gifts only. self-start keeps the badge as wide as its text instead of stretching
 * it over the column.
 */
function CalendarRewardsStatusBadge({ isClaimed }: { isClaimed: boolean }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box
      className={cn(
        'self-start rounded-sm border px-2 py-0.5',
        isClaimed ? 'border-success-hover' : 'border-muted-foreground',
      )}
    >
      <Text
        className={cn('text-md leading-4', isClaimed ? 'text-success' : 'text-muted-foreground')}
      >
        {t(
          isClaimed
            ? 'sb_base:calendar.rewards.status.claimed'
            : 'sb_base:calendar.rewards.status.unclaimed',
        )}
      </Text>
    </Box>
  );
}
