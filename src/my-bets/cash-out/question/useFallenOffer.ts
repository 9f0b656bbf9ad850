import { useEffect, useState } from 'react';
import { startPause } from '@/kit/doubleTap';

/** Long enough to notice. Live offers fall all the time, and must still be within reach. */
const REST_MS = 600;

/**
 * Watches the offer that a question names. When it falls, a press that is already on its way must
 * not accept the lower amount.
 */
export function useFallenOffer(offer: number | undefined) {
  const [seen, setSeen] = useState({ last: offer ?? 0, best: offer ?? 0, isResting: false });
  if (offer !== undefined && offer !== seen.last) {
    setSeen({ last: offer, best: Math.max(offer, seen.best), isResting: offer < seen.last });
  }

  useEffect(() => {
    if (!seen.isResting) return undefined;
    return startPause(REST_MS, () => setSeen((now) => ({ ...now, isResting: false })));
  }, [seen.isResting, seen.last]);

  return {
    isResting: seen.isResting,
    /** The best offer that the question has named, if the present one is lower. */
    fallenFrom: offer !== undefined && offer < seen.best ? seen.best : undefined,
  };
}
