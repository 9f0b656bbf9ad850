import { useEffect, useState } from 'react';

/** Starts true and flips at every interval. */
export function useBlink(intervalMs = 500): boolean {
  const [isOn, setOn] = useState(true);

  useEffect(() => {
    const timer = setInterval(() => setOn((wasOn) => !wasOn), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);

  return isOn;
}
