import { useSecondsUntil } from '@/kit/useSecondsUntil';
import { addDays } from '../localDays';

/** "03:05:09" until midnight. Then it stays at zero until the customer comes back to the screen. */
export function useCalendarGiftCardCountdown(): string {
  const secondsLeft = useSecondsUntil(nextMidnight);
  return [secondsLeft / 3600, (secondsLeft / 60) % 60, secondsLeft % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}

const nextMidnight = () => addDays(new Date(), 1).getTime();
