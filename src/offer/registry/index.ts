export {
  MatchFacts,
  EventStates,
  type EventFacts,
  type SelectionFacts,
  type MarketFacts,
  type EventState,
} from './eventState';
export {
  REGISTERED_EVENTS_CATEGORIES,
  useRegisterEventsStore,
  type RegisteredCategory,
  type RegisteredAction,
  type Registration,
} from './registryStore';
export { registerEncodeSubscriptionId } from './questions';
