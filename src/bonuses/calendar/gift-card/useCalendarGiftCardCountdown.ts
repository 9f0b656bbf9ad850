import { useCallback } from 'react';
import { useToday } from '@/kit/clock';
import { useSecondsUntil } from '@/kit/useSecondsUntil';
import { addDays } from '../localDays';

/** "03:05:09" until the gift ends, or else until midnight. */
export function useCalendarGiftCardCountdown(giftEndMs?: number | null): string {
  const midnightMs = addDays(new Date(useToday()), 1).getTime();
  const endMs = giftEndMs ?? midnightMs;
  const secondsLeft = useSecondsUntil(useCallback(() => endMs, [endMs]));
  return [secondsLeft / 3600, (secondsLeft / 60) % 60, secondsLeft % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}
