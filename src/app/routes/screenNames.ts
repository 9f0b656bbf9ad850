/** The screens of the root stack. */
export const MAIN_ROUTES = {
  DASHBOARD: 'dashboard',
  PUBLIC: 'public',
  USER: 'user',
  AUTH: 'auth',
  NOT_FOUND: 'not_found',
} as const;

/** The tabs and the main targets of the menus. */
export const MAIN_SCREENS = {
  SPORTS: 'sports',
  LIVE: 'live',
  POPULAR: 'popular',
  MY_BETS: 'my-bets',
  CARD_GAMES: 'card-games',
  CHAT: 'chat',
  VIRTUAL_SPORTS: 'virtual-sports',
  FANTASY: 'fantasy',
  GRIDORA: 'gridora',
} as const;

/**
 * Stand as the innermost part of a mobile path, after the tab: 'dashboard/sports/prematchEvent'.
 */
export const PREMATCH_SCREENS = {
  SPORTS: 'prematchSports',
  COMPETITIONS: 'prematchCompetitions',
  GAMES: 'prematchGames',
  EVENT: 'prematchEvent',
  MARGIN_ZERO: 'prematchMarginZero',
} as const;

export const LIVE_SCREENS = { LIST: 'liveList', EVENT: 'liveEvent' } as const;

/**
 * The keys PREMATCH, PREMATCH_GAMES and LIVE are shared with the other duplicated stacks and are
 * looked up by those names, so they cannot be renamed here alone.
 */
export const POPULARS_SCREENS = {
  POPULAR: 'popular',
  PREMATCH: 'popularPrematchEvent',
  PREMATCH_GAMES: 'popularPrematchGames',
  LIVE: 'popularLiveEvent',
  ADVANCED_PLAYER_PROPS: 'advanced-player-props',
} as const;

export const MY_BETS_SCREENS = {
  LIST: 'myBetsList',
  PREMATCH: 'myBetsPrematchEvent',
  PREMATCH_GAMES: 'myBetsPrematchGames',
  LIVE: 'myBetsLiveEvent',
} as const;

/** Tabs with their own copies of the event screens, so that going back stays inside the tab. */
export const DUPLICATED_MOBILE_STACKS = {
  POPULAR: MAIN_SCREENS.POPULAR,
  MY_BETS: MAIN_SCREENS.MY_BETS,
  FANTASY: MAIN_SCREENS.FANTASY,
} as const;

/**
 * Works out to 'popular' | 'my-bets' | 'fantasy', so a tab added to the table above widens it by
 * itself.
 */
export type MobileStack = (typeof DUPLICATED_MOBILE_STACKS)[keyof typeof DUPLICATED_MOBILE_STACKS];

/**
 * Keyed by the tab's own screen name, because the stack name serves directly as the index.
 * `satisfies` makes a stack without its three screens a compile error, yet keeps the literal types
 * of the names.
 */
export const DUPLICATED_MOBILE_SCREENS = {
  popular: POPULARS_SCREENS,
  'my-bets': MY_BETS_SCREENS,
  fantasy: {
    PREMATCH: 'fantasyPrematch',
    PREMATCH_GAMES: 'fantasyPrematchGames',
    LIVE: 'fantasyNotImplemented',
  },
} as const satisfies Record<MobileStack, Record<'PREMATCH' | 'PREMATCH_GAMES' | 'LIVE', string>>;
