/*
 * Counts down to the nearer of two ends and gives the time as text.
 */
import { useCallback } from 'react';
import { useToday } from '@/kit/clock';
import { useSecondsUntil } from '@/kit/useSecondsUntil';
import { addDays } from '../localDays';

/** "03:05:09" until midnight, or until the gift ends if that comes first. */
export function useCalendarGiftCardCountdown(giftEndMs?: number | null): string {
  const midnightMs = addDays(new Date(useToday()), 1).getTime();
  const endMs = Math.min(giftEndMs ?? Infinity, midnightMs);
  const secondsLeft = useSecondsUntil(useCallback(() => endMs, [endMs]));
  // 11109 seconds give 3.09, 5.15 and 9, which are floored and padded to "03:05:09".
  return [secondsLeft / 3600, (secondsLeft / 60) % 60, secondsLeft % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}
