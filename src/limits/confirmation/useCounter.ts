import { useCallback, useEffect, useEffectEvent, useState } from 'react';

interface Counting {
  /** In seconds. */
  startTime: number;
  stopTime?: number;
  /** Not called when the caller goes away before. */
  onEnd?: () => void;
}

/** Counts the seconds down once it is told to start. */
export function useCounter({ startTime, stopTime = 0, onEnd }: Counting) {
  const [counter, setCounter] = useState(startTime);
  const [isStarted, setStarted] = useState(false);
  const isFinished = counter <= stopTime;
  const start = useCallback(() => setStarted(true), []);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isStarted) return undefined;
    if (isFinished) {
      end();
      return undefined;
    }
    const timer = setTimeout(() => setCounter(counter - 1), 1000);
    return () => clearTimeout(timer);
  }, [isStarted, isFinished, counter]);

  return { counter, isFinished, start };
}
