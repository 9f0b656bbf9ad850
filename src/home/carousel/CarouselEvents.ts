import { useQuery } from '@tanstack/react-query';
import { useFocusEffect } from '@/kit/focus';
import { keepTrying } from '@/kit/keepTrying';
import { useEventsDetails } from '@/offer/legacy-socket';
import { useAfterFirstPrices } from '../useAfterFirstPrices';
import { carouselQuery, fillInCarousel } from './query';
import { getEventsIdFromCarouselData } from './rules';

/**
 * Keeps the events of all bound banners live, also of those that are meant for somebody else. Without
 * the banners' document it asks for that, for as long as the page has focus.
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
