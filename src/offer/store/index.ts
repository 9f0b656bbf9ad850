export { store, dispatch, useAppSelector } from './store';
export { type OfferState, type OfferAction } from './state';
export {
  setFeedStatuses,
  bettableFeedSelector,
  bettableFeedByIdSelector,
  isDownFeedSource,
} from './bettable';
export {
  pushEventItem,
  pushEventItems,
  replaceLiveEventItems,
  updateEventItem,
  removeEventItem,
} from './eventActions';
export {
  aggregateEventItemsIdSelector,
  eventItemSelector,
  isEventOverSelector,
  prematchEventsIdsSelector,
  outrightItemsSelector,
  liveEventItemsSelector,
  virtualSportEventIdsSelector,
} from './eventSelectors';
export { useEventFacts } from './useEventFacts';
