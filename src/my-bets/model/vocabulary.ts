import { MY_BET_TAB_STATUS } from '@/vocabulary';

export const BetStatus = {
  Lose: 'LOSE',
  Open: 'OPEN',
  Win: 'WIN',
  Void: 'VOID',
  Totally_Cashed_Out: 'TOTALLY_CASHED_OUT',
  Cancel: 'CANCEL',
  ManualSettled: 'MANUAL_SETTLED',
} as const;
export type BetStatus = (typeof BetStatus)[keyof typeof BetStatus];

export const CashoutStatus = {
  Offer: 'OFFER',
  NoOffer: 'NO_OFFER',
  NotPossible: 'NOT_POSSIBLE',
} as const;

export const AUTO_CASHOUT_CONFIG_STATUS = {
  NOT_CONFIGURED: 'NOT_CONFIGURED',
  CONFIGURED: 'CONFIGURED',
} as const;

export type TabStatus = keyof typeof MY_BET_TAB_STATUS;

/** The tab that a link or the tab strip names, if it is one. */
export const readTab = (name: string | undefined): TabStatus | undefined =>
  Object.values(MY_BET_TAB_STATUS).find((tab) => tab === name);

/** The size of a page. */
export const INITIAL_BET_SLIP_LIMIT = 6;
