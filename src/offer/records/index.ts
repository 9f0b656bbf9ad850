export { Texts, NameObject, getLocalizedName } from './name';
export {
  compareCompetitions,
  Fixture,
  getRoundName,
  type FixtureCompetitor,
  type FixturePlayer,
  type FixturePath,
} from './fixture';
export { MatchInfoDetails, PeriodScore, MatchInfo } from './matchInfo';
export {
  SelectionRecord,
  MarketRecord,
  WireEvent,
  type EventRecord,
  type EventItem,
} from './eventItem';
export { type EventDelta } from './eventDelta';
export { createCheck } from './messageCheck';
export { keepEvent } from './keepUnchanged';
