export const WalletType = {
  REAL_MONEY: 'REAL_MONEY',
  FREE_BET: 'FREE_BET',
  BONUS: 'BONUS',
} as const;
export type WalletType = (typeof WalletType)[keyof typeof WalletType];

export const MULTIWIN_TICKETS_COUNT_MIN = 1;
export const MULTIWIN_TICKETS_COUNT_MAX = 20;

export const betSlipStatuses = {
  OPEN: 'OPEN',
  SUSPENDED: 'SUSPENDED',
  RESULTED: 'RESULTED',
} as const;

/** The bonuses as a calculation names them. */
export const BetSlipBonusType = { BOOSTER: 'booster', TAX_FREE: 'taxFree' } as const;
export type BetSlipBonusType = (typeof BetSlipBonusType)[keyof typeof BetSlipBonusType];

/** The same bonuses as the answer to a placed bet names them. */
export const ACTIVE_BOOSTER_TYPE = { BOOSTER: 'BOOSTER', TAX_FREE: 'TAX_FREE' } as const;
