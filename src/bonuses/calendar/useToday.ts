import { useEffect, useState } from 'react';
import { useBackground } from '@/kit/background';
import { addDays } from './localDays';

/** A timer may come a little early, and would find the old day. */
const MARGIN_MS = 100;

const startOfToday = () => addDays(new Date(), 0).getTime();

/** The local midnight at which today began, in ms. The caller renders again when a day ends. */
export function useToday(): number {
  const [today, setToday] = useState(startOfToday);
  // A phone's timers stand still in the background.
  const isInBackground = useBackground();

  useEffect(() => {
    const update = () => setToday(startOfToday());
    update();
    const untilMidnight = addDays(new Date(), 1).getTime() - Date.now();
    const timer = setTimeout(update, untilMidnight + MARGIN_MS);
    return () => clearTimeout(timer);
  }, [today, isInBackground]);

  return today;
}
