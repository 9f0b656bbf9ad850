import { type ErrorCodes, explainFailure, reportFailure } from '@/app/account';
import { translate } from '@/app/i18n';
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
  const text = isUnknown
    ? translate('vm_common:account.balance.unconfirmed')
    : getRefusalText(failure.reason);
  const told = text ? { message: text, hasReason: !isUnknown } : explainFailure(error, errorCodes);
  if (!told) return;
  reportFailure(error, view.key);
  if (isInSheet && !told.hasReason) return;
  tellMoneyTrouble(view.key, isUnknown ? 'warning' : 'error', told.message, told.options);
}
