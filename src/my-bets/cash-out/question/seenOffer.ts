/** Back at this share of what was read, an offer is as good as before: most of them only waver. */
const AS_GOOD = 0.9;

/** What the customer has seen of a moving offer. */
export interface SeenOffer {
  last: number;
  best: number;
  /** The best that they could read since the last pause. */
  read: number;
  /** The lowest that they have yet to notice. */
  unread?: number;
}

export const firstOffer = (offer: number): SeenOffer => ({ last: offer, best: offer, read: offer });

export function nextOffer(seen: SeenOffer, offer: number): SeenOffer {
  const isStillWorse = seen.unread !== undefined && offer < AS_GOOD * seen.read;
  const isWorse = offer < seen.last || isStillWorse;
  return {
    last: offer,
    best: Math.max(offer, seen.best),
    read: isWorse ? seen.read : Math.max(offer, seen.read),
    unread: isWorse ? Math.min(offer, seen.unread ?? offer) : undefined,
  };
}

export const readOffer = ({ last, best }: SeenOffer): SeenOffer => ({ last, best, read: last });
