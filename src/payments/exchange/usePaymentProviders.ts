import { askAccount, useUserQuery } from '@/app/account';
import { recordByRecord } from '@/kit/data';
import { PaymentProviders } from './schemas';

/** The ways to pay in and out that the platform has open now. */
export function usePaymentProviders() {
  return useUserQuery({
    queryKey: ['payment-methods'],
    isToldOnScreen: true,
    queryFn: ({ signal }) =>
      askAccount('/payment/providers/active', recordByRecord(PaymentProviders), { signal }),
  });
}
