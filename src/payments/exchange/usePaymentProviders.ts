import { UserApiClient, useUserQuery } from '@/app/account';
import { PaymentProviders } from './schemas';

/** The ways to pay in and out that the platform has open now. */
export function usePaymentProviders() {
  return useUserQuery({
    queryKey: ['payment-methods'],
    queryFn: async ({ signal }) =>
      PaymentProviders.parse(
        (await UserApiClient.get('/payment/providers/active', { signal })).data,
      ),
  });
}
