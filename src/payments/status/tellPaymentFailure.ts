import { type ErrorCodes, explainFailure, reportFailure } from '@/app/account';
import { translate } from '@/app/i18n';
import { getRefusalText, type Outcome, tellMoneyTrouble } from '@/app/money';
import type { PaymentView } from './paymentView';
import { showStatus } from './showStatus';

/**
 * Tells how a payment failed: in its sheet or panel, and in a message what that does not say, such as
 * the reason.
 */
export function tellPaymentFailure(
  view: PaymentView,
  failure: Exclude<Outcome, { status: 'done' }>,
  errorCodes?: ErrorCodes,
) {
  const { error } = failure;
  const isShown = showStatus(view);
  if (!error) return;
  // Whether it has gone through is all that there is to say, and the sheet says it.
  if (failure.status === 'unknown') return reportFailure(error, view.key);
  const text = getRefusalText(failure.reason);
  const told = text ? { message: text, hasReason: true } : explainFailure(error, errorCodes);
  if (!told) return;
  reportFailure(error, view.key);
  // The customer may be anywhere by now.
  const options = { ...told.options, title: translate(view.title) };
  if (!isShown || told.hasReason) tellMoneyTrouble(view.key, 'error', told.message, options);
}
