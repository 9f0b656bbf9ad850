/*
 * Chooses the card for today's gift in two places: on the home page, where it invites to the
 * calendar, and on the calendar, where it is opened. Both take their state from `useTodaysGift`
 * and check it in the same order: loading, failed, nothing to open, and last the gift itself. The
 * order matters, because the later answers mean little until the earlier ones are ruled out.
 */
import { useState } from 'react';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useToday } from '@/kit/clock';
import { cn } from '@/kit/styles';
import { Skeleton } from '@/ui/skeleton';
import { openedDayKeysSelector, useCalendarStore } from '../calendarStore';
import { toCalendarDateKey } from '../localDays';
import { CalendarGiftOpenOverlay } from '../opening/CalendarGiftOpenOverlay';
import { useCalendarGiftCardBigOpen } from '../opening/useCalendarGiftCardBigOpen';
import { useCalendarDates } from '../useCalendarDates';
import { useTodaysGift } from '../useTodaysGift';
import {
  CalendarGiftCardBig,
  CalendarGiftCardDisabledBig,
  CalendarGiftCardFailed,
} from './bigCards';
import { CalendarGiftCardDefault } from './CalendarGiftCardDefault';
import { CalendarGiftCardDisabledSmall, CalendarGiftCardSmall } from './smallCards';

/** Today's gift on the home page: it leads to the calendar. */
export function CalendarGiftCard() {
  // The invitation is a component of its own, so its hooks do not run while the flag is off.
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));
  return isOn ? <GiftInvitation /> : null;
}

function GiftInvitation() {
  // Lives only as long as the component: once mounted anew, the card is large again.
  const [isCollapsed, setCollapsed] = useState(false);
  const { offer, action, isOpenable, isLoading, hasFailed } = useTodaysGift();
  const { hasToday } = useCalendarDates();
  // Nothing to invite to before the calendar begins, and once it is over.
  if (!hasToday && !offer && !action) return null;
  // Checked before loading and failure, so that a collapsed card stays small whatever the gift's
  // state becomes.
  if (isCollapsed) return <CalendarGiftCardSmall endMs={offer?.validTo} />;
  if (isLoading) return <InvitationSkeleton />;
  // It is not known whether a gift waits, so the way to the calendar stays, without an end time.
  if (hasFailed) return <CalendarGiftCardSmall />;
  if (!isOpenable) return <CalendarGiftCardDisabledSmall />;
  return <CalendarGiftCardDefault onCollapse={() => setCollapsed(true)} />;
}

/** As high as what will most likely follow: a gift that was opened has mostly been taken. */
function InvitationSkeleton() {
  const customerId = useAuthStore(customerIdSelector);
  const openedDays = useCalendarStore(openedDayKeysSelector(customerId));
  const wasOpened = openedDays.includes(toCalendarDateKey(new Date(useToday())));
  return <Skeleton className={cn('mx-2 mt-5 rounded-md', wasOpened ? 'h-[60px]' : 'h-[178px]')} />;
}

/** Today's gift on the calendar, where it is opened. */
export function CalendarGiftToOpen() {
  // The card and the opening share this one result, so both speak of the same gift.
  const gift = useTodaysGift();
  const { handleOpen, reward } = useCalendarGiftCardBigOpen(gift);

  function renderCard() {
    if (gift.isLoading) return <Skeleton className="h-[220px] rounded-md" />;
    if (gift.hasFailed) return <CalendarGiftCardFailed onRetry={gift.retry} />;
    if (!gift.isOpenable) return <CalendarGiftCardDisabledBig />;
    return <CalendarGiftCardBig endMs={gift.offer?.validTo} onOpen={handleOpen} />;
  }

  // The overlay stands beside the card, not in it, and so outlasts a change of card once the gift
  // is opened.
  return (
    <>
      {renderCard()}
      {reward && <CalendarGiftOpenOverlay {...reward} />}
    </>
  );
}
