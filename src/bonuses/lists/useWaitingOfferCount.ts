import { useCalendarOfferVisibility } from '../calendar/useCalendarOfferVisibility';
import { useOfferQueue } from './useOfferQueue';

/** Of the offers that the customer may see. Never above twenty: the queue has one page. */
export function useWaitingOfferCount(): number {
  const { filterVisibleOffers } = useCalendarOfferVisibility();
  const { data: queue = [] } = useOfferQueue();
  return filterVisibleOffers(queue).length;
}
