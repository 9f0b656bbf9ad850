import { betSlipHasMarginZeroEventsSelector } from '../selections/marginZero';
import { betSlipCounterSelector } from '../selections/selectors';
import type { BetSlipState } from '../slip/state';
import { betSlipIsSystemSelector } from '../slip/tabs';
import { betSlipMultiwinTicketsCountErrorCode } from '../stake/multiwin';
import {
  betSlipIsFreeBetSelector,
  betSlipIsMoneyOnlySelector,
  betSlipIsSystemCombinedWithFreeBetSelector,
  effectiveWallet,
} from '../wallet/selectors';
import { ErrorsCode, InfoCodes, WALLET_MODE_MESSAGE_CODES } from './codes';
import type { BetSlipError } from './schemas';

export const betSlipErrorsSelector = (state: BetSlipState) => state.betSlipErrors;
export const betSlipGoneSelector = (state: BetSlipState) => state.betSlipGone;
export const betSlipIsErrorSelector = (state: BetSlipState) => state.betSlipErrors.length > 0;

/**
 * The slip's own notices, then its own errors. The `further` messages (the server's, the screens')
 * show only while the slip has no error of its own, which the customer has to mend first.
 */
export const betSlipMessagesSelector =
  (further: readonly BetSlipError[] = []) =>
  (state: BetSlipState): BetSlipError[] => {
    const errors = ownErrors(state);
    const messages = [
      ...ownNotices(state),
      ...(errors.length > 0 ? errors : firstOfEach(further).map(inWordsFor(state))),
    ];
    return betSlipIsMoneyOnlySelector(state)
      ? messages.filter(({ errorCode }) => !WALLET_MODE_MESSAGE_CODES.includes(errorCode))
      : messages;
  };

const ownNotices = (state: BetSlipState) =>
  messagesOf(
    betSlipGoneSelector(state).some((selection) => selection !== null) && InfoCodes.GONE,
    betSlipGoneSelector(state).includes(null) && InfoCodes.GONE_UNNAMED,
    betSlipIsFreeBetSelector(state) &&
      !betSlipIsSystemCombinedWithFreeBetSelector(state) &&
      InfoCodes.FREE_BET,
    effectiveWallet(state) !== state.betSlipSettings.betSlipWalletMode && InfoCodes.MULTIWIN_MONEY,
    betSlipHasMarginZeroEventsSelector(state) && InfoCodes.MARGIN_ZERO,
  );

const ownErrors = (state: BetSlipState) =>
  messagesOf(
    betSlipIsSystemCombinedWithFreeBetSelector(state) && ErrorsCode.FREE_BET_IN_SYSTEM,
    betSlipMultiwinTicketsCountErrorCode(state),
  );

const SMALLEST_SYSTEM = 3;

/** The server says of any type of bet alike that the number of selections is wrong. */
const inWordsFor = (state: BetSlipState) => (message: BetSlipError) =>
  message.errorCode === ErrorsCode.SELECTIONS_LIMIT &&
  betSlipIsSystemSelector(state) &&
  betSlipCounterSelector(state) < SMALLEST_SYSTEM
    ? { errorCode: ErrorsCode.SYSTEM_TOO_SMALL }
    : message;

const messagesOf = (...codes: (string | false | null)[]): BetSlipError[] =>
  codes.flatMap((errorCode) => (errorCode ? [{ errorCode }] : []));

const firstOfEach = (messages: readonly BetSlipError[]) =>
  messages.filter(
    (message, index) =>
      messages.findIndex(({ errorCode }) => errorCode === message.errorCode) === index,
  );
