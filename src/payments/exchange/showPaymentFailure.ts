import { type ErrorCodes, handleFailure } from '@/app/account';

interface PaymentFailure {
  error: unknown;
  isUncertain: boolean;
}

/** After an uncertain end the customer is not told to try again, but to look first. */
const uncertain: ErrorCodes = () => ({ default: 'vm_common:account.balance.unconfirmed' });

export function showPaymentFailure(
  payment: 'deposit' | 'deposit-status' | 'withdrawal',
  { error, isUncertain }: PaymentFailure,
  errorCodes?: ErrorCodes,
) {
  handleFailure({
    error: error instanceof Error ? error : new Error(String(error)),
    errorCodes: isUncertain ? uncertain : errorCodes,
    queryKey: [payment],
  });
}
