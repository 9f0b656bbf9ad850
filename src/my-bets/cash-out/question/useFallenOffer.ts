import { useState } from 'react';
import { DOUBLE_TAP_MS } from '@/kit/doubleTap';
import { useHasLasted, useRest } from '@/kit/hooks';
import { firstOffer, nextOffer, readOffer } from './seenOffer';

/** Long enough to notice. Live offers fall all the time, and must still be within reach. */
const REST_MS = 600;

/**
 * Watches the offer that a question names. When it falls, a press that is already on its way must
 * not accept the lower amount.
 */
export function useFallenOffer(offer: number | undefined) {
  const [seen, setSeen] = useState(() => firstOffer(offer ?? 0));
  if (offer !== undefined && offer !== seen.last) setSeen(nextOffer(seen, offer));
  // At first a shield lies over the question and takes the touches.
  const isUncovered = useHasLasted(true, DOUBLE_TAP_MS);
  const isNamed = isUncovered && offer !== undefined;
  const hearing = useRest(isNamed ? seen.unread : undefined, REST_MS, () => setSeen(readOffer));

  return {
    isResting: seen.unread !== undefined,
    hearing,
    /** The best offer that the question has named, if the present one is lower. */
    fallenFrom: offer !== undefined && offer < seen.best ? seen.best : undefined,
  };
}
