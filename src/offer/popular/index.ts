export {
  FixtureSchema,
  MarketSchema,
  MatchInfoSchema,
  EventSchema,
  type PopularMarket,
  type PopularSelection,
  type PopularMatchInfo,
  type PopularEvent,
} from './eventSchema';
export {
  POPULAR_SETTLE_DEADLINE_MS,
  POPULAR_LIST_LENGTHS,
  usePopularEventsStore,
  usePopularEventsStoreWithEq,
  popularEventSelector,
  type PopularEventsState,
} from './popularEventsStore';
export { onUnifiedOfferMessage } from './onUnifiedOfferMessage';
export {
  UnifiedOfferWebSocketProvider,
  useUnifiedOfferWebSocket,
} from './UnifiedOfferWebSocketProvider';
export { usePopularOffer } from './usePopularOffer';
