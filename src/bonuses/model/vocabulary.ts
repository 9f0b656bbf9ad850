export const OfferType = {
  BONUS: 'TURNOVER_BONUS',
  FREE_BET: 'TURNOVER_BALANCE_FREEBET',
} as const;
export type OfferType = (typeof OfferType)[keyof typeof OfferType];

export const OFFER_TABS = { ACTIVE: 'active', QUEUE: 'queue', HISTORY: 'history' } as const;
export type OfferTab = (typeof OFFER_TABS)[keyof typeof OFFER_TABS];

/** How the server is asked for the offers of a tab. */
export const OFFER_STATUS_FILTERS = {
  active: 'ACTIVE',
  queue: 'QUEUE',
  history: 'HISTORY',
} as const;

/** In the order in which they are shown. */
export const offerTabs = [
  { id: OFFER_TABS.ACTIVE, title: 'vm_common:account.bonuses.historyTypes.accepted' },
  { id: OFFER_TABS.QUEUE, title: 'vm_common:account.bonuses.historyTypes.available' },
  { id: OFFER_TABS.HISTORY, title: 'vm_common:account.bonuses.historyTypes.passed' },
] as const;

export const OFFER_STATUSES = {
  AWAITING_ACTIVATION: 'AWAITING_ACTIVATION',
  OFFER_ACTIVATION_EXPIRED: 'OFFER_ACTIVATION_EXPIRED',
  ACTIVE: 'ACTIVE',
  REJECTED_BY_PLAYER: 'REJECTED_BY_PLAYER',
  CANCELLED_BY_ADMIN: 'CANCELLED_BY_ADMIN',
  OFFER_COMPLETED_AND_CLOSED: 'OFFER_COMPLETED_AND_CLOSED',
  OFFER_EXPIRED: 'OFFER_EXPIRED',
  CANCELLED_BY_SYSTEM: 'CANCELLED_BY_SYSTEM',
  AWAITING_CANCEL: 'AWAITING_CANCEL',
} as const;

export const OFFER_SUCCESSFUL_STATUSES: readonly string[] = [
  OFFER_STATUSES.ACTIVE,
  OFFER_STATUSES.OFFER_COMPLETED_AND_CLOSED,
];

export const SLIP_BET_TYPES: Record<number, string> = {
  100: 'Single',
  0: 'Accumulator',
  10: 'System',
};

export const EVENT_TYPES: Record<number, string> = {
  1: 'Prematch',
  2: 'Live',
  3: 'Special/Outright',
  4: 'BetBuilder',
};

/** The modal in which an offer is taken or left, and its name among the start-up pop-ups. */
export const OFFER_MODAL_KEY = 'bonusFreebets';
