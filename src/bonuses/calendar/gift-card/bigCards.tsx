import { useRazoruzuTranslation } from '@/app/i18n';
import { GiftFilled, LockBetIcon } from '@/kit/icons';
import { Button, Text } from '@/kit/ui';
import { CalendarGiftOpenOverlay } from '../opening/CalendarGiftOpenOverlay';
import { useCalendarGiftCardBigOpen } from '../opening/useCalendarGiftCardBigOpen';
import { CalendarGiftCardCountdown } from './CalendarGiftCardCountdown';
import { CalendarGiftCardFrame } from './CalendarGiftCardFrame';
import { useCalendarGiftCardCountdown } from './useCalendarGiftCardCountdown';

/** Today's gift waits, and this button opens it. */
export function CalendarGiftCardBig() {
  const { t } = useRazoruzuTranslation();
  const { handleOpen, reward } = useCalendarGiftCardBigOpen();
  const title = t('sb_base:calendar.giftCard.openNowTitle');
  return (
    <CalendarGiftCardFrame
      className="min-h-[220px] items-center justify-center gap-3 p-4"
      snowflakeClassName="-bottom-2.5 -left-2.5"
      testID="calendar-gift"
    >
      <Text as="h2" className="text-center text-2xl leading-6 font-semibold text-white">
        {title}
      </Text>
      <CalendarGiftCardCountdown />
      <GiftFilled width={60} />
      <Button size="big" className="w-full" onPress={handleOpen} testID="calendar-gift-open">
        {title}
      </Button>
      {reward && <CalendarGiftOpenOverlay {...reward} />}
    </CalendarGiftCardFrame>
  );
}

/** There is nothing more to open today. */
export function CalendarGiftCardDisabledBig() {
  const { t } = useRazoruzuTranslation();
  const timeLeft = useCalendarGiftCardCountdown();
  return (
    <CalendarGiftCardFrame
      className="items-center gap-3 p-4"
      snowflakeClassName="-bottom-[50px] left-10 opacity-40"
      testID="calendar-gift"
    >
      <Text as="h2" className="text-center text-2xl leading-6 font-semibold text-white">
        {t('sb_base:calendar.giftCard.received')}
      </Text>
      <Text className="text-center text-md leading-4 text-white">
        {t('sb_base:calendar.giftCard.next')}
      </Text>
      <Button disabled icon={<LockBetIcon width={18} />} iconPosition="start" className="px-6">
        {timeLeft}
      </Button>
    </CalendarGiftCardFrame>
  );
}

/** Nobody can tell whether there is a gift: to say that there is none could cost the customer it. */
export function CalendarGiftCardFailed(props: { isRetrying: boolean; onRetry: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <CalendarGiftCardFrame
      className="min-h-[220px] items-center justify-center gap-3 p-4"
      testID="calendar-gift"
    >
      <GiftFilled width={60} color="#4a687b" />
      <Text as="h2" className="text-center text-xl leading-5 font-semibold text-white">
        {t('sb_base:calendar.giftCard.failed')}
      </Text>
      <Button variant="outline" loading={props.isRetrying} onPress={() => props.onRetry()}>
        {t('sb_base:calendar.giftCard.retry')}
      </Button>
    </CalendarGiftCardFrame>
  );
}
