export { NameObject, getLocalizedName } from './name';
export {
  compareCompetitions,
  LooseFixture,
  Fixture,
  getRoundName,
  type FixturePlayer,
  type FixturePath,
} from './fixture';
export { PeriodScore, LooseMatchInfo, type MatchInfo } from './matchInfo';
export {
  SelectionRecord,
  MarketRecord,
  WireEvent,
  createEventCheck,
  type EventRecord,
  type EventItem,
} from './eventItem';
export { createCheck } from './messageCheck';
export { keepEvent } from './keepUnchanged';
