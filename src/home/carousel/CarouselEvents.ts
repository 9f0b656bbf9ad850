import { useQuery } from '@tanstack/react-query';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { carouselQuery } from './query';
import { getEventsIdFromCarouselData } from './rules';

/** Keeps the events of all bound banners live, also of those that are meant for somebody else. */
export function CarouselEvents() {
  const { data: eventIds } = useQuery({
    ...carouselQuery,
    select: getEventsIdFromCarouselData,
    // The carousel itself asks for a fresh document.
    refetchOnMount: false,
  });
  useEventsDetails(useAfterFirstPrices() ? eventIds : undefined);
  return null;
}
