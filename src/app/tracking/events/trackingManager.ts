/*
 * Turns what happens in the app into named events with flat or nested parameters and hands them to
 * sendEvent, which passes them on to the SDKs. Loggers first drop events that lack an essential
 * value, and some go through sendPresent to remove empty parameters. Bets take the longest path:
 * request, answer, balance and selections are merged, and the answer's first error decides which
 * event is sent, if any.
 */
import { captureException } from '@/kit/reporting';
import type { EventParams } from '@/platform/analytics';
import {
  betParams,
  TRACKED_PLACE_ERRORS,
  type TrackedBetAnswer,
  type TrackedBetRequest,
} from './betParams';
import { connections } from './connections';
import { buildDepositContext, type DepositContext, type DepositInput } from './depositContext';
import { getSelectionsTrackingContext, type TrackedSelection } from './selectionsContext';
import { sendEvent, setAnalyticsUserId } from './sendEvent';
import { CRM_SIGN_IN, CRM_SIGN_OUT } from './solitics';

interface Withdrawal {
  value?: number | string;
  currency: string;
}

interface AwardedOffer {
  offerName?: string | null;
  offerType?: string | null;
  bonusValue?: number | null;
  offerValue?: number | null;
}

const REGISTRATION_METHOD = { STANDARD: 'standard' } as const;

/** Every business event of the app. No logger throws into its caller. */
export const TrackingManager = {
  // The parameters are built before the outcome is known, because a refused bet reports the same
  // ones plus its error code. The try block also covers the onBetPlaced callback, so a failure
  // there is reported and does not reach the code that placed the bet.
  logPlaceBet(
    request: TrackedBetRequest,
    answer: TrackedBetAnswer,
    mainBalance?: number,
    selections: readonly TrackedSelection[] = [],
  ) {
    try {
      const params = {
        ...betParams(request, answer, mainBalance),
        ...getSelectionsTrackingContext(selections),
      };
      // Null, missing and empty errors all leave this undefined, which counts as a placed bet.
      // With several errors only the first is looked at.
      const [error] = answer.errors ?? [];
      if (!error) {
        sendPresent('place_bet', params);
        // Refused bets do not get here, so the callback runs for accepted bets only.
        connections.onBetPlaced?.();
      } else if (TRACKED_PLACE_ERRORS.has(String(error.errorCode))) {
        sendPresent('error_bet', { ...params, errorMessage: error.errorCode });
      }
    } catch (failure) {
      captureException(failure, { tags: { type: '[logPlaceBet]' } });
    }
  },

  logAddBet(selection: { price?: number | string | null; eventName?: string | null }) {
    sendPresent('add_a_bet', { odds: selection.price, bet_name: selection.eventName });
  },

  logAddBetBuilderOfTheDay(bet: { odds?: number; bet_name?: string; order_number?: number }) {
    if (bet.bet_name) sendPresent('add_a_bbotd_bet', bet);
  },

  logPlayerOpened(player: { playerName: string; orderNumber: number }) {
    // The order number becomes part of the event's name: number 3 is sent as 'Player_3'.
    sendEvent(`Player_${player.orderNumber}`, { playerName: player.playerName });
  },

  logAutoCashoutEnabled() {
    sendEvent('auto_cashout_enabled');
  },

  logBonusAwarded({ offerName, offerType, bonusValue, offerValue }: AwardedOffer) {
    if (!offerName) return;
    // Only null or undefined falls through to the offer's value, so a bonus of 0 stays 0. If
    // neither is a number, the event goes out without value and currency.
    const value = bonusValue ?? offerValue;
    sendPresent('bonus_awarded', {
      bonus_name: offerName,
      bonus_type: offerType || undefined,
      ...(typeof value === 'number' && { value, currency: 'PLN' }),
    });
  },

  logDepositStart(input: DepositInput) {
    const context = buildDepositContext(input);
    // An unusable deposit gives no context, for example one with a value of 0, and then nothing is
    // sent.
    if (!context) return;
    const { method, value, currency } = context;
    // The value goes out twice: 20 at the top level as a number, and '20' inside deposit as text.
    sendEvent('deposit_start', { ...context, deposit: { method, value: String(value), currency } });
  },

  logDepositSuccess(context: DepositContext) {
    sendEvent('deposit_success', { ...context });
  },

  logWithdrawal(withdrawal: Withdrawal) {
    // Zero, an empty string and a missing value all stop the event.
    if (withdrawal.value) sendEvent('withdrawal', { withdrawal });
  },

  logErrorWithdrawal(withdrawal: Withdrawal, errorMessage: string) {
    if (withdrawal.value) sendEvent('error_withdrawal', { withdrawal, errorMessage });
  },

  logAccountRegistered(customerId?: number, method: string = REGISTRATION_METHOD.STANDARD) {
    // The user id is set ahead of the event. Without a customer id the registration is still
    // logged.
    if (customerId) setAnalyticsUserId(String(customerId));
    sendEvent('account_registered', { method });
  },

  logCompletedRegistration() {
    sendEvent('registration_completed');
  },

  logRegistrationStep(step: string) {
    sendEvent(`registration_step_${step}`);
  },

  logRegistrationAbandon(step: string) {
    sendEvent('registration_abandoned', { step });
  },

  logLoginSuccess({ email, memberId }: { email?: string; memberId?: number | string } = {}) {
    if (!memberId) return;
    // The e-mail is kept out of the common parameters: the third argument reaches the CRM alone.
    // Moving it into the second would give it to the analytics SDKs as well.
    sendEvent(CRM_SIGN_IN, { memberId: String(memberId) }, email ? { email } : {});
  },

  logLogout() {
    sendEvent(CRM_SIGN_OUT);
  },
};

/**
 * Removes null and undefined but keeps 0, false and empty strings: { odds: null, bet_name: 'A' }
 * is sent as { bet_name: 'A' }.
 */
function sendPresent(name: string, params: EventParams): void {
  const present = Object.entries(params).filter(([, v]) => v !== undefined && v !== null);
  sendEvent(name, Object.fromEntries(present));
}
