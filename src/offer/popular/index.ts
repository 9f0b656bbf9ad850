export { type PopularSelection, type PopularEvent } from './eventSchema';
export {
  POPULAR_LIST_LENGTHS,
  usePopularEventsStore,
  popularEventSelector,
} from './popularEventsStore';
export { onUnifiedOfferMessage } from './onUnifiedOfferMessage';
export { usePopularOffer } from './usePopularOffer';
