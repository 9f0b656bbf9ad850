import { useEffect, useState } from 'react';
import { useBackground } from '@/kit/background';
import { useIsFocused } from '@/kit/focus';
import { addDays } from '../localDays';

/** "03:05:09" until midnight. Then it stays at zero until the customer comes back to the screen. */
export function useCalendarGiftCardCountdown(): string {
  const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(nextMidnight()));
  const isInBackground = useBackground();
  const isSeen = useIsFocused() && !isInBackground;

  useEffect(() => {
    if (!isSeen) return undefined;
    const midnight = nextMidnight();
    const update = () => setSecondsLeft(secondsUntil(midnight));
    update();
    const timer = setInterval(update, 1000);
    return () => clearInterval(timer);
  }, [isSeen]);

  return [secondsLeft / 3600, (secondsLeft / 60) % 60, secondsLeft % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
}

const nextMidnight = () => addDays(new Date(), 1);

const secondsUntil = (moment: Date) =>
  Math.max(0, Math.floor((moment.getTime() - Date.now()) / 1000));
