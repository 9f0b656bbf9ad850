import { useEffect } from 'react';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { refetchCarousel } from '../query';
import { type BoundMarket, closureOf } from '../rules';

/**
 * Asks for the banners again when the bound market closes, and again when its event does. Not at
 * each change meanwhile: a banner whose market alone is closed comes back, and the match goes on.
 */
export function CarouselItemEffect({ eventId, marketType }: BoundMarket) {
  const closure = useAppSelector((offer) =>
    closureOf(eventItemSelector(offer, eventId), marketType),
  );
  useEffect(() => {
    if (closure) refetchCarousel();
  }, [closure]);
  return null;
}
