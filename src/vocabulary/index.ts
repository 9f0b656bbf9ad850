export {
  WEBSOCKET_QUERY_MESSAGE_TYPES,
  WEBSOCKET_RESPONSE_MESSAGE_TYPES,
  EVENTS_QUERY_MESSAGE_TYPES,
  EVENTS_RESPONSE_MESSAGE_TYPES,
  DELTA_UPDATES_TYPES,
  NUMBER_OF_EVENTS_DISPLAYED,
  SUB_IDS,
} from './messageTypes';
export {
  SPORT_IDS,
  SPORT_IDS_WITHOUT_LIVE_DATA,
  SPORTRADAR_SPORT_IDS,
  ESPORT_ID,
  ATP_LEGENDS_GROUP_NAME,
  LIVE_TABS_MERGED_PATH_TO_KEY,
  resolveMergedSportIds,
  getAtpTournamentId,
  getRacingVirtualSportStreamId,
  isRacingVirtualSport,
} from './sports';
export {
  EVENT_STATUS,
  MARKET_STATES,
  SELECTION_STATUSES,
  PERIOD_TYPE,
  MY_BET_TAB_STATUS,
} from './statuses';
export {
  EVENT_OUT_STATUSES,
  LIVE_EVENT_STATUSES_HIDDEN,
  PRE_MATCH_EVENT_STATUSES_HIDDEN,
  LIVE_MARKET_STATUSES_HIDDEN,
  PRE_MATCH_MARKETS_STATUSES_HIDDEN,
  OUTRIGHTS_MARKET_STATUSES_HIDDEN,
} from './statusSets';
export {
  RENDERING_STRATEGY,
  BETSLIP_ACCEPT_ODDS_CHANGES,
  EVENT_ID_TYPE,
  COMPETITOR_HOME_AWAY,
  FEATURED_SPORTS_MENU_DATA_TYPE,
  EVENT_DETAILS_TAB_TYPE,
  NODE_ID,
  FantasyCategories,
  FILTER_TIME_IDS,
  LIVE_EVENT_ITEM_MIN_HEIGHT,
  PREMATCH_EVENT_ITEM_MIN_HEIGHT,
  type FantasyCategory,
  type FilterTimeId,
} from './structure';
export {
  EventID,
  MarketID,
  SelectionID,
  RefID,
  PlayerID,
  MarketTypeID,
  Price,
  Time,
  isPlayerIdValue,
} from './identifiers';
export { Competitor, OddsSource, SpecifierValues } from './records';
export { AnyBetType, BetType } from './betTypes';
export { prepareRefIdFromIds, decodeRefId } from './refId';
export { formatStakeNumber, isSameStake, formatBoosterPercentage } from './stake';
export {
  decodeSportHierarchyPath,
  prepareSportHierarchyPath,
  registerParentPath,
} from './hierarchyPath';
