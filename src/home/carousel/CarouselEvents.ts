import { useQuery } from '@tanstack/react-query';
import { useFocusEffect } from '@/kit/focus';
import { keepTrying } from '@/kit/keepTrying';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { carouselQuery, fillInCarousel } from './query';
import { getEventsIdFromCarouselData } from './rules';

/**
 * Keeps the events of all bound banners live, also of banners for other customers. While the
 * banners' document is missing it asks for that too, for as long as the page has focus.
 */
export function CarouselEvents() {
  const { data: eventIds, isError } = useQuery({
    ...carouselQuery,
    select: getEventsIdFromCarouselData,
    // The carousel itself asks for a fresh document.
    refetchOnMount: false,
  });
  useEventsDetails(useAfterFirstPrices() ? eventIds : undefined);
  useFocusEffect(() => (isError ? keepTrying(fillInCarousel) : undefined), [isError]);
  return null;
}
