import { type ErrorCodes, explainFailure } from '@/app/account';
import { getRefusalText, type Outcome, tellMoneyTrouble } from '@/app/money';
import type { PaymentView } from './paymentView';
import { showStatusSheet } from './showStatusSheet';

/**
 * Tells how a payment failed: in its sheet, and in a message what the sheet does not say. After an
 * unknown outcome the customer is not told to try again, but to look first.
 */
export function tellPaymentFailure(
  view: PaymentView,
  { error, ...failure }: Exclude<Outcome, { status: 'done' }>,
  errorCodes?: ErrorCodes,
) {
  const isInSheet = showStatusSheet(view);
  if (!error) return;
  const isUnknown = failure.status === 'unknown';
  const text = isUnknown ? 'vm_common:account.balance.unconfirmed' : getRefusalText(failure.reason);
  const reasons: ErrorCodes = (...refusal) => ({
    ...(text ? { default: text } : errorCodes?.(...refusal)),
    ...(isInSheet && (isUnknown || !text) && { default: () => {} }),
  });

  const told = explainFailure({
    // A failed payment is always told, even where the platform leaves out a description.
    error: error instanceof Error && (error.message || !text) ? error : new Error('No description'),
    errorCodes: reasons,
    queryKey: [view.key],
  });
  if (told) tellMoneyTrouble(view.key, isUnknown ? 'warning' : 'error', told.message, told);
}
