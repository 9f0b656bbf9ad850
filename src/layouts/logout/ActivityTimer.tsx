/*
 * Shows a translated label and the signed-in time in one wrapping row. The time arrives as
 * finished text from useSessionHistory, so no clock or sum is kept here.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { SkeletonWrapper } from '@/ui/skeleton';
import { useSessionHistory } from './useSessionHistory';

const TEXT = 'text-md leading-5 font-medium';

export function ActivityTimer() {
  const { t } = useRazoruzuTranslation();
  // While the history has no data the hook counts an empty list and time reads "00:00", so only
  // isLoading tells that from a real zero.
  const { time, isLoading } = useSessionHistory();

  return (
    <Box className="flex-row flex-wrap justify-center gap-1" testID="activity-timer">
      <Text className={`${TEXT} text-muted-foreground`}>
        {t('vm_core:core.session_time.activityTimer')}
      </Text>
      <SkeletonWrapper isLoading={isLoading} height={20} wrapperStyle={{ width: 33.5 }}>
        <Text className={TEXT} testID="activity-time-text">
          {time}
        </Text>
      </SkeletonWrapper>
    </Box>
  );
}
