/*
 * Explains today's action in a modal: the kind of reward, its amount, and the description on a
 * golden ground. useCalendarGiftCardBigOpen opens it once the box animation is over, and only if
 * no offer waits, since an offer has a modal of its own.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { GiftFilled } from '@/ui/icons';
import { Modal } from '@/ui/modal';
import type { CalendarAction } from '../calendarConfig';
import { CalendarGiftCardGradient } from '../gift-card/CalendarGiftCardGradient';
import { OfferKind } from '../OfferKind';

/** Tells how to earn what the calendar gives away today. */
export function CalendarInfoModal({ action }: { action: CalendarAction }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Modal
      header={t('sb_base:calendar.infoModal.header')}
      content={<CalendarInfoModalContent {...action} />}
      actionButtons={[
        {
          children: t('sb_base:calendar.infoModal.button'),
          size: 'big',
          testID: 'calendar-info-close',
        },
      ]}
    />
  );
}

/**
 * The amount is shown just as the calendar's document has it. A text such as "12 zł", which
 * parseCalendarAmount refuses, is therefore missing from the opening box but still appears here.
 * isBonus is fixed to false, as in rewardOfAction.
 */
function CalendarInfoModalContent({ amount, description }: CalendarAction) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="gap-3">
      <OfferKind isBonus={false} iconSize={19} />
      {!!amount && (
        <Text className="bg-black py-2 text-center text-[calc(23px*var(--letter-scale))] leading-8 font-semibold">
          {amount}
        </Text>
      )}
      <Box className="gap-2 overflow-hidden rounded-md p-3">
        <CalendarGiftCardGradient />
        <Box className="flex-row items-center gap-2">
          <GiftFilled width={14} />
          <Text as="h3" className="font-bold text-yellow-400">
            {t('sb_base:calendar.infoModal.title')}
          </Text>
        </Box>
        <Text className="leading-5">{description}</Text>
      </Box>
    </Box>
  );
}
