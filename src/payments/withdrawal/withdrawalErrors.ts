import type { ErrorCodes } from '@/app/account';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { translate } from '@/app/i18n';
import { isRecord } from '@/kit/data';

/** How much must still be wagered first, if the refusal says so. */
export const getWithdrawalErrorCodes: ErrorCodes = (refusal) => {
  const missing = isRecord(refusal) ? refusal.referenceObject : undefined;
  if (!isRecord(missing) || typeof missing.amount !== 'number') return {};
  const values = {
    value: getCurrencyFormat(missing.amount),
    currency: missing.currency ?? CURRENCY.PLN,
  };
  return { 2006: translate('vm_common:account.alerts.withdrawTurnover', values) };
};
