import { readAmount } from '@/account';
import { openSession } from '@/app/account';
import { isSafeAddress } from '@/app/safeAddress';
import { TrackingManager } from '@/app/tracking/events';
import { exchange } from '../../exchange/exchange';
import type { PaymentProcess } from '../../exchange/schemas';
import { showPaymentFailure } from '../../exchange/showPaymentFailure';
import type { DepositValues } from '../form/depositForm';
import { DEPOSIT_CALLBACK_URL } from '../provider-page/providerAddresses';
import { isBlik } from '../providers/depositProviders';
import { getDepositErrorCodes } from './depositErrors';
import { getDeposit, isDepositRunning, setDeposit } from './depositStore';
import { followDeposit, rememberDeposit } from './followDeposit';

/**
 * Sends one deposit, unless another is under way, and goes on with it: to the provider's page or,
 * for BLIK, to the transfer's status. False when the provider does not take the BLIK code.
 */
export async function startDeposit(
  values: DepositValues,
  openProviderPage: () => void,
): Promise<boolean> {
  if (isDepositRunning(getDeposit())) return true;
  setDeposit({ step: 'starting' });

  const session = openSession();
  const outcome = await exchange(orderOf(values), session);
  if (!session.isCurrent()) return true;

  setDeposit({ step: 'none' });
  const method = values.selectedProvider?.paymentProvider ?? '';
  switch (outcome.type) {
    case 'done':
      goOn(outcome.payment, method, openProviderPage);
      break;
    case 'failed':
      showPaymentFailure('deposit', outcome, getDepositErrorCodes);
      break;
    case 'refused':
      if (isBlik(method)) return false;
      fail('The provider has refused the deposit');
      break;
  }
  return true;
}

function orderOf({ selectedProvider, amount, voucherCode, additionalData }: DepositValues) {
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

function goOn(payment: PaymentProcess, method: string, openProviderPage: () => void) {
  const transactionId = String(payment.transactionId ?? 0);
  const address = payment.externalRequestUrl;
  if (address && !isSafeAddress(address)) return fail('The payment page is not encrypted');

  const started = {
    method,
    value: payment.transactionAmount,
    currency: payment.transactionCurrency ?? '',
    isFirstTransaction: payment.isFirstTransaction,
  };
  TrackingManager.logDepositStart(started);
  rememberDeposit(transactionId, started);

  if (!address) return void followDeposit(transactionId, isBlik(method));
  setDeposit({ step: 'at-provider', transactionId, address });
  openProviderPage();
}

const fail = (reason: string) =>
  showPaymentFailure('deposit', { error: new Error(reason), isUncertain: false });
