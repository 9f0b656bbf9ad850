/*
 * Maps the code of a message to its text, kind and options, and fills the places in the translated
 * text. Known codes stand in a table. Other codes may have a text of their own under "betslip.",
 * then come the stake limits, and last a general refusal, so that messageEntryOf always returns an
 * entry. fillPlaces works on the text after translation and formats money only where the entry
 * asks for it.
 */
import { getCurrencyFormat } from '@/app/format';
import { hasText } from '@/app/i18n';
import { type BetSlipError, ErrorsCode, ErrorsCodeApi, InfoCodes } from '@/betslip/model';
import { ownValue } from '@/kit/data';

export type NotificationType = 'success' | 'failure' | 'warning' | 'info';

export interface MessageEntry {
  /** The name in the test id, where it is not the code. */
  id?: string;
  /** A translation key. */
  message: string;
  /**
   * The kind decides the colour of the box, and a failure is announced as an alert where the
   * others are a status.
   */
  notificationType: NotificationType;
  closable?: boolean;
  /** What fills the text's places is money. */
  hasAmounts?: boolean;
}

/**
 * The kind is fixed first, which gives the four short helpers below. The options are spread last,
 * so they can add an id or flags to the entry.
 */
const entryOfKind =
  (notificationType: NotificationType) =>
  (message: string, more?: Partial<MessageEntry>): MessageEntry => ({
    message,
    notificationType,
    ...more,
  });

const success = entryOfKind('success');
const failure = entryOfKind('failure');
const warning = entryOfKind('warning');
const info = entryOfKind('info');

const CLOSABLE = { closable: true };
const MONEY = { hasAmounts: true };

/**
 * This table is asked first, so an entry here wins over a server text. SELECT_SYSTEM needs one
 * although its text lies under "betslip.": found by the text alone, it would be a failure and not
 * an info. FREEBET_NOT_AVAILABLE borrows the id of FREE_BET_IN_SYSTEM, so both appear under one
 * test id.
 */
const FIXED: Record<string, MessageEntry> = {
  [ErrorsCode.INTERRELATION]: failure('sb_betSlipMessages:error.interrelation'),
  [ErrorsCode.BETBUILDER_INTERRELATION]: failure(
    'sb_betSlipMessages:error.betbuilderInterrelation',
  ),
  [ErrorsCode.SINGLE_ODDS_LIMIT]: failure('sb_betSlipMessages:error.singleOddsMustBeGreaterThan', {
    id: 'error.singleOddsMustBeGreaterThan',
  }),
  [ErrorsCode.NOT_FOUND_ERROR]: failure('sb_betSlipMessages:notFound', { id: 'notFound' }),
  [ErrorsCode.ON_OF_SELECTIONS_IS_SUSPENDED]: warning(
    'sb_betSlipMessages:warning.betSlip.oneOfSelectionsIsSuspended',
  ),
  [ErrorsCode.WAITING_FOR_ODDS]: warning('sb_betSlipMessages:waitingForOdds'),
  [ErrorsCode.WAITING_FOR_BALANCE]: warning('sb_betSlipMessages:waitingForBalance'),
  [ErrorsCode.WAITING_FOR_FREEBET]: warning('sb_betSlipMessages:waitingForFreebet'),
  [InfoCodes.GONE]: warning('sb_betSlipMessages:gone'),
  [InfoCodes.GONE_UNNAMED]: warning('sb_betSlipMessages:goneUnnamed'),
  [ErrorsCode.UNEXPECTED_ERROR]: failure('sb_betSlipMessages:unexpectedError'),
  [ErrorsCode.NOT_SENT]: failure('sb_betSlipMessages:notSent'),
  [ErrorsCode.LOW_DEPOSIT]: info('sb_betSlipMessages:info.lowDeposit'),

  [ErrorsCodeApi.SELECT_SYSTEM]: info('sb_betSlipMessages:betslip.70030011'),
  [ErrorsCodeApi.SELECT_SYSTEM_V2]: info('sb_betSlipMessages:betslip.70030010'),
  [ErrorsCode.SYSTEM_TOO_SMALL]: failure('sb_betSlipMessages:systemTooSmall'),
  [ErrorsCode.MULTIWIN_TICKETS_COUNT_MIN]: failure('sb_betSlipMessages:multiwin.ticketsCount.min'),
  [ErrorsCode.MULTIWIN_TICKETS_COUNT_MAX]: failure('sb_betSlipMessages:multiwin.ticketsCount.max'),

  [InfoCodes.FREE_BET]: info('sb_betSlipMessages:freeBet'),
  [ErrorsCode.FREE_BET_IN_SYSTEM]: failure('sb_betSlipMessages:freebet.in.system'),
  [ErrorsCode.FREEBET_NOT_AVAILABLE]: failure('sb_betSlipMessages:error.freebetError', {
    ...CLOSABLE,
    id: ErrorsCode.FREE_BET_IN_SYSTEM,
  }),
  [ErrorsCode.FREEBET_TOO_SMALL]: warning('sb_betSlipMessages:freebetTooSmall', MONEY),
  [InfoCodes.OWN_MONEY]: info('sb_betSlipMessages:ownMoney', CLOSABLE),
  [InfoCodes.MULTIWIN_MONEY]: info('sb_betSlipMessages:multiwin.money'),
  [InfoCodes.BONUS]: info('sb_betSlipMessages:bonus'),
  [InfoCodes.BONUS_DEPOSIT]: info('sb_betSlipMessages:emptyDeposit'),
  [InfoCodes.BONUS_BALANCE_TOO_HIGH]: info('sb_betSlipMessages:bonusBalanceTooHigh', CLOSABLE),

  [InfoCodes.MARGIN_ZERO]: info('sb_betSlipMessages:marginZero'),
  [InfoCodes.MARGIN_ZERO_SWAPPED_TO_REGULAR]: success(
    'sb_betSlipMessages:marginZeroSwappedToRegular',
    CLOSABLE,
  ),
  [InfoCodes.MARGIN_ZERO_SWAPPED_TO_ENHANCED]: success(
    'sb_betSlipMessages:marginZeroSwappedToEnhanced',
    CLOSABLE,
  ),
};

/**
 * These carry MONEY, so a maximum of "5000.00" is written as a currency amount and not as the raw
 * string.
 */
const STAKE_LIMITS: Record<string, MessageEntry> = {
  'error.limit.unitStake.potentialReturn': failure(
    'sb_betSlipMessages:error.limit.unitStake.potentialReturn',
    MONEY,
  ),
  'error.limit.unitStake.maximum': failure(
    'sb_betSlipMessages:error.limit.unitStake.maximum',
    MONEY,
  ),
  'error.limit.unitStake.minimum': failure(
    'sb_betSlipMessages:error.limit.unitStake.minimum',
    MONEY,
  ),
};

/** The server has said no. Unlike a lost answer, that leaves no doubt about the money. */
const UNKNOWN = failure('sb_betSlipMessages:unknownRefusal', { id: ErrorsCode.UNEXPECTED_ERROR });

/** A code of the server's needs no entry: a text under "betslip." is enough. */
export function messageEntryOf(code: string): MessageEntry {
  const serverText = `sb_betSlipMessages:betslip.${code}`;
  // Each step gives undefined when it finds nothing, and ?? moves on. 70030051 is not in the table
  // but has a text, so it is a failure with that text. error.limit.unitStake.maximum is found in
  // STAKE_LIMITS, and 12345 ends at UNKNOWN. ownValue keeps inherited names such as "constructor"
  // from matching.
  return (
    ownValue(FIXED, code) ??
    (hasText(serverText) ? failure(serverText) : ownValue(STAKE_LIMITS, code)) ??
    UNKNOWN
  );
}

/** Fills each {{name}}. One without a value stays as it is. */
export function fillPlaces(text: string, data: BetSlipError['errorData'], hasAmounts = false) {
  // The replacement is a function, so a "$&" in a value is inserted as it is. Only letters, digits
  // and underscores count as a name, so braces with spaces inside are left alone.
  return text.replace(/\{\{(\w+)\}\}/g, (place, name: string) => {
    const value = ownValue(data ?? {}, name);
    // The test is not for any falsy value, because 0 is a real figure. An empty string has to stop
    // here: Number('') is 0 and would be printed as an amount.
    if (value === undefined || value === '') return place;
    // With hasAmounts, "5000.00" is formatted as currency, while a value that is no number goes in
    // as plain text. Without the flag even a number stays plain, so 0 gives "0".
    return hasAmounts && Number.isFinite(Number(value)) ? getCurrencyFormat(value) : String(value);
  });
}
