import { useLayoutEffect, useState } from 'react';
import { useBackground } from './background';
import { useIsFocused } from './focus';

const TICK_MS = 1000;

/** Whole seconds. A moment that has passed or is not a number gives 0. */
function secondsUntil(momentMs: number): number {
  const leftMs = momentMs - Date.now();
  return leftMs > 0 ? Math.floor(leftMs / 1000) : 0;
}

/** The end of a countdown that begins now. Its last second shows as 1, not as 0. */
export function countFromNow(seconds: number): () => number {
  const endMs = Date.now() + seconds * 1000 + 999;
  return () => endMs;
}

/**
 * The seconds that are left until a moment, by the clock: a pause of the app costs none. The moment
 * is asked for anew when `findMoment` changes and when the customer comes back to the screen.
 */
export function useSecondsUntil(findMoment: () => number): number {
  const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(findMoment()));
  const isInBackground = useBackground();
  const isSeen = useIsFocused() && !isInBackground;

  // Before anything shows, or a new countdown would begin with the 0 of the last one.
  useLayoutEffect(() => {
    if (!isSeen) return undefined;
    const momentMs = findMoment();
    const timer = setInterval(() => tick(), TICK_MS);
    const tick = () => {
      const left = secondsUntil(momentMs);
      setSecondsLeft(left);
      if (left === 0) clearInterval(timer);
    };
    tick();
    return () => clearInterval(timer);
  }, [isSeen, findMoment]);

  return secondsLeft;
}
