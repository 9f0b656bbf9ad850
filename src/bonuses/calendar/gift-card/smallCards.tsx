/*
 * Draws the card as a low strip, for a gift that still waits and for a day with nothing more to
 * open. Both forms keep the same order: icon, then time or text, then a CalendarButton that does
 * not shrink. They take no callbacks.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Text } from '@/kit/ui';
import { GiftFilled, LockBetIcon } from '@/ui/icons';
import { useCalendarDates } from '../useCalendarDates';
import { CalendarButton } from './CalendarButton';
import { CalendarGiftCardCountdown } from './CalendarGiftCardCountdown';
import { CalendarGiftCardFrame } from './CalendarGiftCardFrame';

/**
 * The side and top margins match those of CalendarGiftCardDefault, so the strip starts at the same
 * place when it follows that card.
 */
const STRIP = 'mx-2 mt-5 min-h-[60px] flex-row items-center justify-between gap-2 px-3';

/** What is left of the invitation once it has been collapsed. */
export function CalendarGiftCardSmall({ endMs }: { endMs?: number | null }) {
  return (
    <CalendarGiftCardFrame className={STRIP} testID="calendar-card">
      <GiftFilled width={24} />
      <CalendarGiftCardCountdown endMs={endMs} />
      <CalendarButton label="sb_base:calendar.giftCard.openNow" className="shrink-0" />
    </CalendarGiftCardFrame>
  );
}

/** There is nothing more to open today. */
export function CalendarGiftCardDisabledSmall() {
  const { t } = useRazoruzuTranslation();
  // With a day to follow, the strip counts down to midnight. On the last day the "received" text
  // takes that place.
  const { hasTomorrow } = useCalendarDates();
  return (
    <CalendarGiftCardFrame className={STRIP} testID="calendar-card">
      <LockBetIcon width={18} />
      {hasTomorrow ? (
        <CalendarGiftCardCountdown isDisabled />
      ) : (
        <Text className="shrink text-center text-md leading-5 font-medium">
          {t('sb_base:calendar.giftCard.received')}
        </Text>
      )}
      <CalendarButton label="sb_base:calendar.giftCard.goToCalendar" className="shrink-0" />
    </CalendarGiftCardFrame>
  );
}
