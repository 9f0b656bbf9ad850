/** How the markets of a type are rendered. */
export const RENDERING_STRATEGY = {
  DEFAULT: 'default',
  SCORE_SLIDER: 'scoreSlider',
  HANDICAP: 'handicap',
  GOALS: 'goals',
  TOTALS: 'totals',
  TOTALS_GROUPED: 'totalsGrouped',
  GOAL_SCORER: 'goalScorer',
  HEAD_2_HEAD: 'head2Head',
  MARGIN_ZERO: 'margin0',
  GROUP_BY_SELECTIONS_GROUPED: 'groupBySelectionsGrouped',
  THREE_WAY_GROUPED: 'threeWayGrouped',
  GROUP_BY_MARKET_TYPE_INLINE: 'groupByMarketTypeInline',
} as const;

export const BETSLIP_ACCEPT_ODDS_CHANGES = {
  NONE: 'NONE',
  ALL: 'ALL',
  HIGHER: 'HIGHER',
} as const;

/** The kind of an event: the second ":"-separated part of its id. */
export const EVENT_ID_TYPE = {
  SIMPLE_TOURNAMENT: 'simple_tournament',
  STAGE: 'stage',
  MATCH: 'match',
  SEASON: 'season',
} as const;

/** @public */
export const EVENT_TYPE = {
  PREMATCH: 'PREMATCH',
  LIVE: 'LIVE',
} as const;

/** @public */
export const COMPETITOR_TYPE = {
  FIRST: 'first',
  SECOND: 'second',
} as const;

/**
 * Upper case, unlike the 'first' and 'second' of COMPETITOR_TYPE, so a value of one never equals a
 * value of the other.
 */
export const COMPETITOR_HOME_AWAY = {
  HOME: 'HOME',
  AWAY: 'AWAY',
} as const;

/** @public */
export const NODE_PATH_ITEM_TYPE = {
  ROOT: 'root',
  SPORT: 'sport',
  CUSTOM: 'custom',
  COMPETITION: 'competition',
} as const;

/**
 * Compare with the values, not the keys: they differ in case.
 */
export const FEATURED_SPORTS_MENU_DATA_TYPE = {
  EVENT: 'event',
  COMPETITION: 'competition',
} as const;

export const EVENT_DETAILS_TAB_TYPE = {
  BETBUILDER: 'BETBUILDER',
  OFFER: 'OFFER',
  STATISTICS: 'STATISTICS',
} as const;

/** Fixed nodes of the sport tree. */
export const NODE_ID = {
  STATIC: 'static',
  ALL_SPORTS: 'all-sports',
  E_SPORT: 'esport',
} as const;

export const FantasyCategories = {
  ALL: 'ALL',
  CLASSICS: 'CLASSICS',
  DERBY: 'DERBY',
  PLAYERS: 'PLAYERS',
} as const;

/**
 * Drawn from the keys. That also describes the values only as long as each entry's value repeats
 * its key.
 */
export type FantasyCategory = keyof typeof FantasyCategories;

/**
 * Keys and values differ here: ONE_HOUR stands for '1h' and ALL for 'allTime'. Code that holds an
 * id holds the value, so a changed value no longer matches ids kept elsewhere.
 */
export const FILTER_TIME_IDS = {
  ALL: 'allTime',
  TODAY: 'today',
  ONE_HOUR: '1h',
  THREE_HOURS: '3h',
  SIX_HOURS: '6h',
  TWELVE_HOURS: '12h',
  TOMORROW: 'tomorrow',
  THREE_DAYS: 'threeDays',
  THIS_WEEK: 'thisWeek',
  NEXT_WEEK: 'nextWeek',
} as const;

/**
 * Drawn from the values, unlike FantasyCategory: 'today' fits the type and 'TODAY' does not.
 */
export type FilterTimeId = (typeof FILTER_TIME_IDS)[keyof typeof FILTER_TIME_IDS];

/** @public */
export const LANGUAGE_DICTIONARY = { pl: 'pl-PL', en: 'en-GB' } as const;

/**
 * The live minimum is 16 more than the pre-match one: 98 against 82.
 */
export const LIVE_EVENT_ITEM_MIN_HEIGHT = 98;
export const PREMATCH_EVENT_ITEM_MIN_HEIGHT = 82;
