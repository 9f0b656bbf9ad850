import { useState } from 'react';
import { customerIdSelector, useAuthStore } from '@/app/auth';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { cn } from '@/kit/styles';
import { Skeleton } from '@/ui/skeleton';
import { openedDayKeysSelector, useCalendarStore } from '../calendarStore';
import { toCalendarDateKey } from '../localDays';
import { useToday } from '../useToday';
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
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));
  return isOn ? <GiftInvitation /> : null;
}

function GiftInvitation() {
  const [isCollapsed, setCollapsed] = useState(false);
  const { isOpenable, isLoading } = useTodaysGift();
  if (isCollapsed) return <CalendarGiftCardSmall />;
  if (isLoading) return <InvitationSkeleton />;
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
  const { isOpenable, isLoading, hasFailed, isRetrying, retry } = useTodaysGift();
  if (isLoading) return <Skeleton className="h-[220px] rounded-md" />;
  if (hasFailed) return <CalendarGiftCardFailed isRetrying={isRetrying} onRetry={retry} />;
  return isOpenable ? <CalendarGiftCardBig /> : <CalendarGiftCardDisabledBig />;
}
