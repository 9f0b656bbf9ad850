import { z } from 'zod';
import { getSchemaEnumFromObjectKeys } from '@/kit/data';

/** The ways to pay that the app knows. The platform may add others. */
export const PAYMENT_PROVIDERS = {
  PRZELEWY_24_DEPOSIT: 'PRZELEWY_24_DEPOSIT',
  PRZELEWY_24_BLIK_DEPOSIT: 'PRZELEWY_24_BLIK_DEPOSIT',
  TPAY_DEPOSIT: 'TPAY_DEPOSIT',
  TPAY_BLIK_DEPOSIT: 'TPAY_BLIK_DEPOSIT',
  PRZELEWY_24_PAYOUT: 'PRZELEWY_24_PAYOUT',
  BANK_PAYOUT: 'BANK_PAYOUT',
} as const;

const PaymentLimits = z.object({ minAmount: z.number().optional() }).optional();

/** A way to pay in or out. Its code may be one that this version of the app does not know. */
const PaymentProviderSchema = z.object({
  providerId: z.number(),
  providerName: z.string(),
  paymentProvider: z.string(),
  settings: z.object({ order: z.number().optional() }),
  limits: PaymentLimits,
  isDeposit: z.boolean(),
  active: z.boolean(),
});
export const PaymentProviders = z.array(PaymentProviderSchema);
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

/** The platform's answer once it has taken a payment on. */
export const PaymentProcess = z.object({
  success: z.literal(true),
  /** The provider's page, for a provider that works through one. */
  externalRequestUrl: z.string().optional(),
  isFirstTransaction: z.boolean().optional(),
  transactionAmount: z.number().optional(),
  transactionCurrency: z.string().optional(),
  transactionId: z.number().optional(),
});
export type PaymentProcess = z.infer<typeof PaymentProcess>;

const STATUSES = {
  PENDING: 'under-way',
  IN_PROGRESS: 'under-way',
  SUCCESS: 'paid',
  DECLINED: 'refused',
  FAILED: 'refused',
  // It has stopped, and the money may lie anywhere.
  SUSPENDED: 'unclear',
  ERROR: 'unclear',
} as const;

/** How a transfer stands, in the ways that matter to the customer. */
export const TransferStatus = getSchemaEnumFromObjectKeys(STATUSES).transform(
  (status) => STATUSES[status],
);
