export type {
  EventFacts,
  EventState,
  EventStates,
  MarketFacts,
  MatchFacts,
  SelectionFacts,
} from './eventState';
export type { LiveListAction } from './gatherReply';
export { useLiveList } from './useLiveList';
