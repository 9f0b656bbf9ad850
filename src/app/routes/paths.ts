/** Followed by a path, it is a link into the app. The same scheme stands in `app.config.ts`. */
export const APP_LINK_PREFIX = 'kelvaro://';

export const PATHS = {
  GRIDORA: '/gridora',
  APPLICATIONS: '/applications',
  CALENDAR: '/calendar',
  CARD_GAMES: '/card-games',
  CHAT: '/chat',
  FANTASY: '/fantasy',
  FORGOT_PASSWORD: '/forgot-password',
  LIVE: '/live',
  LOGIN: '/login',
  MY_BETS: '/my-bets',
  NEW_PASSWORD: '/new-password',
  EMAIL_VERIFICATION: '/email-verification',
  POPULAR: '/',
  PROFILE: '/profile',
  PROMOTIONS: '/promotions',
  REGISTRATION: '/registration',
  SPORTS: '/competition',
  GAMES: '/competition/games',
  VIRTUAL_SPORTS: '/virtual-sports',
  ADVANCED_PLAYER_PROPS: '/advanced-player-props',
} as const;

export const MARGIN_ZERO_PATHS = { MARGIN_ZERO: `${PATHS.SPORTS}/margin-zero` } as const;

export const INFORMATION_PATHS = {
  CAREERS: '/information/careers',
  CONTACT: '/information/contact',
  COOPERATION: '/information/cooperation',
  FAQ: '/information/faq',
  LEGAL_BOOKMAKER: '/information/legal-bookmaker',
  REGULATIONS: '/information/regulations',
  RESPONSIBLE_GAMBLING: '/information/responsible-gambling',
} as const;

export const PROFILE_PATHS = {
  BONUSES: `${PATHS.PROFILE}/bonuses`,
  MESSAGES: `${PATHS.PROFILE}/messages`,
  USER_DATA: `${PATHS.PROFILE}/user-data`,
  DOCUMENTS: `${PATHS.PROFILE}/documents`,
  DEPOSIT: `${PATHS.PROFILE}/deposit`,
  WITHDRAW: `${PATHS.PROFILE}/withdraw`,
  TRANSACTION_HISTORY: `${PATHS.PROFILE}/transaction-history`,
  SETTINGS: `${PATHS.PROFILE}/settings`,
} as const;

export const SETTINGS_PATHS = {
  CONSENTS: `${PROFILE_PATHS.SETTINGS}/consents`,
  LIMITS: `${PROFILE_PATHS.SETTINGS}/limits`,
  ACCOUNT_SETTINGS: `${PROFILE_PATHS.SETTINGS}/account-settings`,
} as const;

export const ACCOUNT_SETTINGS_PATHS = {
  TIMEOUT: `${SETTINGS_PATHS.ACCOUNT_SETTINGS}/timeout`,
  SELF_EXCLUSION: `${SETTINGS_PATHS.ACCOUNT_SETTINGS}/self-exclusion`,
  CLOSE_ACCOUNT: `${SETTINGS_PATHS.ACCOUNT_SETTINGS}/close-account`,
} as const;

export const FANTASY_PATHS = {
  FANTASY: PATHS.FANTASY,
  CLASSICS: `${PATHS.FANTASY}/classics`,
  DERBY: `${PATHS.FANTASY}/derby`,
  PLAYERS: `${PATHS.FANTASY}/players`,
  // The address of a match-up goes on from that of its list.
  CLASSICS_EVENT: `${PATHS.FANTASY}/classics`,
  DERBY_EVENT: `${PATHS.FANTASY}/derby`,
  PLAYERS_EVENT: `${PATHS.FANTASY}/players`,
  PREMATCH_EVENT: `${PATHS.FANTASY}/fantasy-prematch`,
} as const;

/** The events that the home page opens have the addresses of their own tabs. */
const POPULAR_PATHS = { PREMATCH_EVENT: PATHS.SPORTS, LIVE_EVENT: PATHS.LIVE } as const;

/** The events that My bets opens have the addresses of their own tabs too. @public */
export const MY_BETS_PATHS = POPULAR_PATHS;
