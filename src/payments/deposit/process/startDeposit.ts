/*
 * Turns the filled-in form into one order to the platform and carries it to an outcome. Within
 * moveMoney, send places the order, visits the provider's page if the answer has an address, and
 * then asks through seeThrough until the end; onOutcome tells the result. The two share isAccepted
 * and begun, which record how far send came. Once begun is set, tellEnd decides what is told;
 * before that, the failure is explained by the deposit's own codes.
 */
import { readAmount } from '@/account';
import { explainFailure, getPlatformCode, openSession } from '@/app/account';
import { moveMoney, type Outcome } from '@/app/money';
import { isSafeAddress } from '@/app/safeAddress';
import { TrackingManager } from '@/app/tracking/events';
import { exchange, UnexplainedRefusal } from '../../exchange/exchange';
import type { PaymentProcess } from '../../exchange/schemas';
import { tellPaymentFailure } from '../../status/tellPaymentFailure';
import type { DepositValues } from '../form/depositForm';
import { getMethod } from '../methods';
import { DEPOSIT_CALLBACK_URL } from '../provider-page/providerAddresses';
import { visitProviderPage } from '../provider-page/providerPage';
import { getDepositErrorCodes } from './depositErrors';
import { type BegunDeposit, DEPOSIT, type DepositMemo } from './depositView';
import { rememberDeposit, seeThrough, tellEnd } from './followDeposit';

interface DepositForm {
  isFocused: () => boolean;
  openProviderPage: () => void;
  showWrongBlikCode: () => void;
}

/** Sends one deposit and sees it through: on the provider's page or, with BLIK, in the bank's app. */
export function startDeposit(values: DepositValues, form: DepositForm): Promise<void> {
  const { client } = openSession();
  const method = values.selectedProvider?.paymentProvider ?? '';
  let isAccepted = false;
  let begun: BegunDeposit | undefined;

  async function send(remember: (memo: DepositMemo) => void): Promise<Outcome> {
    // No transaction number exists yet, so this memo does not parse as a BegunDeposit. If the app
    // ends here, resumeDeposit can only report an unknown outcome.
    function onAccepted() {
      isAccepted = true;
      remember({ method, isAwaited: false });
    }
    const exchanged = await exchange(orderOf(values), { client, onAccepted });
    if (exchanged.status !== 'done') return exchanged;

    const address = exchanged.answer.externalRequestUrl;
    // Checked before noteStart, so a refused address logs no start and leaves begun unset, and the
    // failure is shown by tellFailure.
    if (address && !isSafeAddress(address))
      return refuse(new Error('The payment page is not encrypted'));
    const transactionId = noteStart(exchanged.answer, method);
    // Set before the focus check below: a refusal there reaches tellEnd with isAwaited false and
    // ends without a message. Without an address there is no page to visit, so the customer is
    // waiting at once.
    begun = { transactionId, method, isAwaited: !address };
    if (address) {
      // Nothing is paid yet, and a customer who has left the form meanwhile does not want to pay
      // any more.
      if (!form.isFocused()) return refuse();
      // Kept before the page opens, because the app may be ended while the customer is there;
      // resumeDeposit then has a number to ask with.
      remember(begun);
      begun = { ...begun, isAwaited: await visitProviderPage(address, form.openProviderPage) };
    }
    return seeThrough(begun, client, remember);
  }

  function onOutcome(outcome: Outcome) {
    if (begun) tellEnd(begun, outcome);
    else if (outcome.status !== 'done') tellFailure(outcome);
  }

  function tellFailure(failure: Exclude<Outcome, { status: 'done' }>) {
    // Only an accepted order for a method with a code can fail on that code.
    const hasCode = isAccepted && getMethod(method).codeLength !== undefined;
    // The platform would have taken the payment, so a "no" without a reason is about the code.
    if (hasCode && isRefusedWithoutReason(failure)) form.showWrongBlikCode();
    else tellPaymentFailure(DEPOSIT, failure, getDepositErrorCodes);
  }

  return moveMoney(DEPOSIT.key, { send, onOutcome });
}

function isRefusedWithoutReason({ error, ...failure }: Exclude<Outcome, { status: 'done' }>) {
  // An unknown outcome is no refusal, so the code cannot be blamed for it.
  if (failure.status === 'unknown' || failure.reason !== 'other') return false;
  if (error instanceof UnexplainedRefusal) return true;
  // An error without a platform code makes this falsy, and the failure is told in the ordinary
  // way.
  const told = getPlatformCode(error) && explainFailure(error, getDepositErrorCodes);
  return Boolean(told && !told.hasReason);
}

const refuse = (error?: Error) => ({ status: 'refused', reason: 'other', error }) as const;

function orderOf({ selectedProvider, amount, voucherCode, additionalData }: DepositValues) {
  // Boolean comes first so that a missing answer is sent as the text 'false', not 'undefined'.
  const terms = { regulationAccept: String(Boolean(additionalData.regulationAccept)) };
  return {
    providerId: selectedProvider?.providerId,
    amount: readAmount(amount) ?? 0,
    extras: {
      callbackUrl: DEPOSIT_CALLBACK_URL,
      voucherCode,
      additionalData: JSON.stringify(terms),
    },
  };
}

/** For analytics. Gives the number by which the platform knows the deposit. */
function noteStart(payment: PaymentProcess, method: string) {
  const transactionId = String(payment.transactionId ?? 0);
  const started = {
    method,
    value: payment.transactionAmount,
    currency: payment.transactionCurrency ?? '',
    isFirstTransaction: payment.isFirstTransaction,
  };
  TrackingManager.logDepositStart(started);
  rememberDeposit(transactionId, started);
  return transactionId;
}
