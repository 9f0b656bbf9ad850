/**
 * Names the codes that tell the slip's messages apart, in three groups, plus a list of those that
 * concern the choice of wallet. There is no logic here: the values are compared with the errorCode
 * of a message, which the schema requires to be a string. The wallet list mixes notices and
 * errors, and is typed as plain strings so that any errorCode can be looked up in it.
 */
export const ErrorsCode = {
  NOT_FOUND_ERROR: 'not_found_error',
  INTERRELATION: 'interrelation',
  LOW_DEPOSIT: 'low_deposit',
  SINGLE_ODDS_LIMIT: 'error.limit.singleOdds',
  UNEXPECTED_ERROR: 'unexpected-error',
  NOT_SENT: 'not-sent',
  WAITING_FOR_ODDS: 'waiting-for-odds',
  WAITING_FOR_BALANCE: 'waiting-for-balance',
  WAITING_FOR_FREEBET: 'waiting-for-freebet',
  BETBUILDER_INTERRELATION: 'error.betbuilder_interrelation',
  ON_OF_SELECTIONS_IS_SUSPENDED: 'warning.betSlip.oneOfSelectionsIsSuspended',
  SELECTIONS_LIMIT: 'error.limit.selections',
  SYSTEM_TOO_SMALL: 'system-too-small',
  FREE_BET_IN_SYSTEM: 'freebet.in.system',
  FREEBET_NOT_AVAILABLE: 'freebet_not_available',
  FREEBET_TOO_SMALL: 'freebet_too_small',
  MULTIWIN_TICKETS_COUNT_MIN: 'multiwin.ticketsCount.min',
  MULTIWIN_TICKETS_COUNT_MAX: 'multiwin.ticketsCount.max',
} as const;

/**
 * Kept as strings although they are all digits, since a numeric errorCode would not pass
 * BetSlipError.
 */
export const ErrorsCodeApi = {
  INTERRELATION_API: '70030070',
  SELECT_SYSTEM: '70030011',
  SELECT_SYSTEM_V2: '70030010',
} as const;

/**
 * MULTIWIN_MONEY is not in WALLET_MODE_MESSAGE_CODES, unlike OWN_MONEY.
 */
export const InfoCodes = {
  FREE_BET: 'free_bet_info',
  MARGIN_ZERO: 'margin_zero_info',
  BONUS: 'bonus_info',
  BONUS_DEPOSIT: 'bonus_deposit_info',
  BONUS_BALANCE_TOO_HIGH: 'bonus_balance_too_high_info',
  OWN_MONEY: 'own_money_info',
  MULTIWIN_MONEY: 'multiwin_money_info',
  GONE: 'gone_info',
  GONE_UNNAMED: 'gone_unnamed_info',
  MARGIN_ZERO_SWAPPED_TO_REGULAR: 'margin_zero_swapped_to_regular',
  MARGIN_ZERO_SWAPPED_TO_ENHANCED: 'margin_zero_swapped_to_enhanced',
} as const;

/** Messages about the choice of wallet, which a multiwin bet does not have. */
export const WALLET_MODE_MESSAGE_CODES: readonly string[] = [
  InfoCodes.BONUS,
  InfoCodes.BONUS_DEPOSIT,
  InfoCodes.BONUS_BALANCE_TOO_HIGH,
  InfoCodes.OWN_MONEY,
  InfoCodes.FREE_BET,
  ErrorsCode.FREEBET_NOT_AVAILABLE,
  ErrorsCode.FREE_BET_IN_SYSTEM,
];
