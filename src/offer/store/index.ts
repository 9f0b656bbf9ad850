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
  removeEventItems,
  removeEventItem,
} from './eventActions';
export {
  aggregateEventItemsSelector,
  aggregateEventItemsIdSelector,
  eventItemSelector,
  eventMarketsLengthSelector,
  prematchEventsIdsSelector,
  prematchEventsIsLoadingSelector,
  outrightItemsSelector,
  liveEventItemsSelector,
  virtualSportEventIdsSelector,
} from './eventSelectors';
export { eventSubscriptionsSelector } from './subscriptions';
export { useCoveredEvents } from './coverEvents';
