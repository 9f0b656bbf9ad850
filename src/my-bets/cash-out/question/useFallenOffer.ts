import { useState } from 'react';
import { useRest } from '@/kit/hooks';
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
  const hearing = useRest(seen.unread, REST_MS, () => setSeen(readOffer));

  return {
    isResting: seen.unread !== undefined,
    hearing,
    /** The best offer that the question has named, if the present one is lower. */
    fallenFrom: offer !== undefined && offer < seen.best ? seen.best : undefined,
  };
}
