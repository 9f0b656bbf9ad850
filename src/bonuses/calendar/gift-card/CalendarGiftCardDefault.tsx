/*
 * Invites the customer to open today's gift and offers two ways on: a CalendarButton, or a
 * collapse button that only calls onCollapse. The card keeps no state of its own, so whoever
 * renders it has to put the collapsed form in its place.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useIsFocused } from '@/kit/focus';
import { useIsNear } from '@/kit/lists';
import { Box, Button, Text } from '@/kit/ui';
import { AnimationPlayer } from '@/ui/animation';
import waitingGift from '../../../../assets/animations/prezent-animacja.json';
import { CalendarButton } from './CalendarButton';
import { CalendarGiftCardFrame } from './CalendarGiftCardFrame';

/** The invitation to open today's gift. */
export function CalendarGiftCardDefault({ onCollapse }: { onCollapse: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <CalendarGiftCardFrame
      className="mx-2 mt-5 min-h-[178px] items-center justify-center gap-1 p-3"
      snowflakeClassName="bottom-12 -left-3"
      testID="calendar-card"
    >
      <Text as="h2" className="text-center text-xl leading-5 font-semibold text-white">
        {t('sb_base:calendar.giftCard.openNowTitle')}
      </Text>
      <CalendarGiftLottie />
      <Box className="w-full flex-row justify-center gap-2">
        <CalendarButton
          label="sb_base:calendar.giftCard.openNow"
          className="max-w-[156px] flex-1"
        />
        <Button
          variant="outline"
          className="max-w-[156px] flex-1"
          onPress={onCollapse}
          testID="calendar-card-collapse"
        >
          {t('sb_base:calendar.giftCard.collapse')}
        </Button>
      </Box>
    </CalendarGiftCardFrame>
  );
}

/** It rests while it is out of sight. */
function CalendarGiftLottie() {
  // The ref sits on the Box around the player. collapsable={false} keeps React Native from
  // flattening that Box away, which would leave the ref without a native view.
  const [view, isOnScreen] = useIsNear({ windows: 0 });
  // useIsFocused() stands first so that it runs on every render: behind "isOnScreen &&" it would
  // be skipped while that is false, and the order of hooks would break.
  const isPlaying = useIsFocused() && isOnScreen;
  return (
    <Box ref={view} collapsable={false}>
      <AnimationPlayer source={waitingGift} width={86} height={86} isPlaying={isPlaying} loop />
    </Box>
  );
}
