import { type ErrorCodes, handleFailure } from '@/app/account';
import { getRefusalText, type Outcome } from '@/app/money';
import { showToast } from '@/kit/toasts';

type Failure = Exclude<Outcome, { status: 'done' }>;

let shownToast: string | undefined;

/** What went wrong the last time must not stand above the outcome of this one. */
export function hidePaymentFailure() {
  if (shownToast) showToast.hide(shownToast);
}

/** After an unknown outcome the customer is not told to try again, but to look first. */
export function showPaymentFailure(
  payment: 'deposit' | 'deposit-status' | 'withdrawal',
  failure: Failure,
  errorCodes?: ErrorCodes,
) {
  const text = textOf(failure);
  const { error } = failure;
  shownToast = handleFailure({
    // A failed payment is always shown, even where the platform leaves out a description.
    error: error instanceof Error && (error.message || !text) ? error : new Error(String(error)),
    errorCodes: text ? () => ({ default: text }) : errorCodes,
    queryKey: [payment],
    toastDuration: 'until-closed',
  });
}

const textOf = (failure: Failure) =>
  failure.status === 'unknown'
    ? 'vm_common:account.balance.unconfirmed'
    : getRefusalText(failure.reason);
