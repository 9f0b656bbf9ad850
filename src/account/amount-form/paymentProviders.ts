import { z } from 'zod';
import { askAccount, useUserQuery } from '@/app/account';
import { listOf, optionalFields } from '@/kit/data';

/** A way to pay in or out. Its code may be one that this version of the app does not know. */
const PaymentProviderSchema = z.object({
  providerId: z.number(),
  paymentProvider: z.string(),
  isDeposit: z.boolean(),
  active: z.boolean(),
  ...optionalFields({
    providerName: z.string(),
    settings: z.object(optionalFields({ order: z.number() })),
    limits: z.object(optionalFields({ minAmount: z.number() })),
  }),
});
export const PaymentProviders = listOf(PaymentProviderSchema);
export type PaymentProvider = z.infer<typeof PaymentProviderSchema>;

/** What a payment form keeps of the provider that the customer has chosen. */
export const SelectedProviderSchema = PaymentProviderSchema.pick({
  providerId: true,
  paymentProvider: true,
  limits: true,
});
export type SelectedProvider = z.infer<typeof SelectedProviderSchema>;

export function buildSelectedProvider(provider: SelectedProvider): SelectedProvider {
  const { providerId, paymentProvider, limits } = provider;
  return { providerId, paymentProvider, limits };
}

/** The ways to pay in and out that the platform has open now. */
export function usePaymentProviders() {
  return useUserQuery({
    queryKey: ['payment-methods'],
    failureToast: 'once-loaded',
    queryFn: ({ signal }) => askAccount('/payment/providers/active', PaymentProviders, { signal }),
  });
}

/** The least amount that any of them takes. Nothing while they are not known yet. */
export function useLeastAmount(): number | undefined {
  const { data = [], isPending } = usePaymentProviders();
  if (isPending) return undefined;
  const amounts = data.filter(({ active }) => active).map(({ limits }) => limits?.minAmount ?? 0);
  return amounts.length > 0 ? Math.min(...amounts) : 0;
}
