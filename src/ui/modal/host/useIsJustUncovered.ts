import { useEffect, useState } from 'react';

/** Longer than the gap of a double tap, with or without animations. */
const SETTLE_MS = 400;

/** True for a moment after the modal above this one has closed. */
export function useIsJustUncovered(isOnTop: boolean) {
  const [wasCovered, setWasCovered] = useState(false);
  if (!isOnTop && !wasCovered) setWasCovered(true);

  useEffect(() => {
    if (!isOnTop) return undefined;
    const timer = setTimeout(() => setWasCovered(false), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isOnTop]);

  return isOnTop && wasCovered;
}
