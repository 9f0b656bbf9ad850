/*
 * Draws the large card in three forms: a gift waits, nothing more is to be had today, or the state
 * could not be found out. None of them decides which one applies: the caller picks the form and
 * hands in onOpen or onRetry. All share one frame, layout and testID. A waiting gift counts down
 * to its own end or to midnight, a received one to midnight alone.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Button, Text } from '@/kit/ui';
import { GiftFilled, LockBetIcon } from '@/ui/icons';
import { LoadingFailed } from '@/ui/status';
import { useCalendarDates } from '../useCalendarDates';
import { CalendarGiftCardCountdown } from './CalendarGiftCardCountdown';
import { CalendarGiftCardFrame } from './CalendarGiftCardFrame';
import { useCalendarGiftCardCountdown } from './useCalendarGiftCardCountdown';

/**
 * Shared by all three forms, so that the card keeps its least height when one replaces another.
 */
const CARD = 'min-h-[220px] items-center justify-center gap-3 p-4';

/** Today's gift waits, and this button opens it. */
export function CalendarGiftCardBig({
  endMs,
  onOpen,
}: {
  /**
   * Null or undefined leaves midnight as the end of the countdown.
   */
  endMs?: number | null;
  onOpen: () => void;
}) {
  const { t } = useRazoruzuTranslation();
  const title = t('sb_base:calendar.giftCard.openNowTitle');
  return (
    <CalendarGiftCardFrame
      className={CARD}
      snowflakeClassName="bottom-16 -left-5"
      testID="calendar-gift"
    >
      <Text as="h2" className="text-center text-2xl leading-6 font-semibold text-white">
        {title}
      </Text>
      <CalendarGiftCardCountdown endMs={endMs} />
      <GiftFilled width={60} />
      <Button size="big" className="w-full" onPress={onOpen} testID="calendar-gift-open">
        {title}
      </Button>
    </CalendarGiftCardFrame>
  );
}

/** There is nothing more to open today. */
export function CalendarGiftCardDisabledBig() {
  const { t } = useRazoruzuTranslation();
  // On the calendar's last day no gift follows, so the card stops at the "received" text.
  const { hasTomorrow } = useCalendarDates();
  return (
    <CalendarGiftCardFrame
      className={CARD}
      snowflakeClassName="bottom-16 -left-5 opacity-40"
      testID="calendar-gift"
    >
      <DimGift />
      <Text as="h2" className="text-center text-2xl leading-6 font-semibold text-white">
        {t('sb_base:calendar.giftCard.received')}
      </Text>
      {hasTomorrow && <NextGift />}
    </CalendarGiftCardFrame>
  );
}

/**
 * A component of its own, because a hook cannot be called conditionally: this way the countdown
 * runs only while there is a next gift. The button is disabled since it merely displays the time.
 */
function NextGift() {
  const { t } = useRazoruzuTranslation();
  const timeLeft = useCalendarGiftCardCountdown();
  return (
    <>
      <Text className="text-center text-md leading-4 text-white">
        {t('sb_base:calendar.giftCard.next')}
      </Text>
      <Button disabled icon={<LockBetIcon width={18} />} iconPosition="start" className="px-6">
        {timeLeft}
      </Button>
    </>
  );
}

/** Shown when nobody knows whether there is a gift: "no gift" could make the customer miss one. */
export function CalendarGiftCardFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <CalendarGiftCardFrame className={CARD} testID="calendar-gift">
      <LoadingFailed
        title={t('sb_base:calendar.giftCard.failed')}
        icon={<DimGift />}
        onRetry={onRetry}
      />
    </CalendarGiftCardFrame>
  );
}

const DimGift = () => <GiftFilled width={60} color="#4a687b" />;
