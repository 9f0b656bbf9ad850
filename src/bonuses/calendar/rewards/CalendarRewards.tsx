/*
 * Lists the gifts that the customer has received and ends with a way to the bonuses page.
 * useReceivedGifts supplies the offers and the state of their loading, and toCalendarRewards turns
 * them into the rows. Heading and footer stay in every state; what lies between them depends on
 * whether the gifts are known.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { PROFILE_ROUTES } from '@/app/routes';
import { Box, Button, Text } from '@/kit/ui';
import { CalendarRewardsDecor } from '@/ui/icons';
import { Skeleton } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { useReceivedGifts } from '../useReceivedGifts';
import { toCalendarRewards } from './calendarRewards';
import { CalendarRewardsFrame } from './CalendarRewardsFrame';
import { CalendarRewardsItem } from './CalendarRewardsItem';

/**
 * The skeleton gives way as soon as there is either data or a loading error. The note that there
 * is nothing needs both data and an empty list, so that a slow or failed request is not taken for
 * "no gifts".
 */
export function CalendarRewards() {
  const { t } = useRazoruzuTranslation();
  const { activeGifts, pastGifts, isKnown, isLoadingError, refetch } = useReceivedGifts();
  // Joined before the call, because toCalendarRewards sorts what it is given: sorted apart, a past
  // gift from the 6th would stand below an active one from the 5th.
  const rewards = toCalendarRewards([...activeGifts, ...pastGifts]);
  return (
    <Box className="gap-2" testID="calendar-rewards">
      <Text as="h2" className="text-xl leading-6 font-semibold text-white">
        {t('sb_base:calendar.rewards.title')}
      </Text>
      {rewards.map((reward) => (
        <CalendarRewardsItem key={reward.activationTime} reward={reward} />
      ))}
      {/* As high as one gift, or the note that there is none. */}
      {!isKnown && !isLoadingError && <Skeleton className="h-[81px] rounded-md" />}
      {isLoadingError && <LoadingFailed onRetry={refetch} className="py-4" />}
      {isKnown && rewards.length === 0 && (
        <CalendarRewardsFrame ornament={<CalendarRewardsDecor />}>
          <Text className="grow text-center leading-5 text-white">
            {t('sb_base:calendar.rewards.empty')}
          </Text>
        </CalendarRewardsFrame>
      )}
      <CalendarRewardsFooter />
    </Box>
  );
}

/**
 * Uses the frame of the gifts but no ornament, which sets it apart from them.
 */
function CalendarRewardsFooter() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <CalendarRewardsFrame>
      <Text className="shrink leading-5 text-muted-foreground">
        {t('sb_base:calendar.rewards.footerText')}
      </Text>
      <Button
        className="shrink-0"
        onPress={() => router(PROFILE_ROUTES.BONUSES.navigate)}
        testID="calendar-to-bonuses"
      >
        {t('sb_base:calendar.rewards.footerButton')}
      </Button>
    </CalendarRewardsFrame>
  );
}
