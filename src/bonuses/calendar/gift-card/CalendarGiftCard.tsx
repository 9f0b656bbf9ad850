import { useState } from 'react';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { Skeleton } from '@/ui/skeleton';
import { useTodaysGift } from '../useTodaysGift';
import { CalendarGiftCardBig, CalendarGiftCardDisabledBig } from './bigCards';
import { CalendarGiftCardDefault } from './CalendarGiftCardDefault';
import { CalendarGiftCardDisabledSmall, CalendarGiftCardSmall } from './smallCards';

/** Today's gift on the home page: it leads to the calendar. */
export function CalendarGiftCard() {
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));
  return isOn ? <GiftInvitation /> : null;
}

function GiftInvitation() {
  const [isCollapsed, setCollapsed] = useState(false);
  const { isOpenable, isLoading } = useTodaysGift();
  if (isCollapsed) return <CalendarGiftCardSmall />;
  if (isLoading) return <Skeleton className="mx-2 mt-5 h-[178px] rounded-md" />;
  if (!isOpenable) return <CalendarGiftCardDisabledSmall />;
  return <CalendarGiftCardDefault onCollapse={() => setCollapsed(true)} />;
}

/** Today's gift on the calendar, where it is opened. */
export function CalendarGiftToOpen() {
  const { isOpenable, isLoading } = useTodaysGift();
  if (isLoading) return <Skeleton className="h-[220px] rounded-md" />;
  return isOpenable ? <CalendarGiftCardBig /> : <CalendarGiftCardDisabledBig />;
}
