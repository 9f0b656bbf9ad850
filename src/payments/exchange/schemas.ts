import { z } from 'zod';
import { getSchemaEnumFromObjectKeys, numeric, optionalFields } from '@/kit/data';

/** The platform's answer once it has taken a payment on. */
export const PaymentProcess = z.object({
  success: z.literal(true),
  /** The provider's page, for a provider that works through one. */
  externalRequestUrl: z.string().nullish(),
  ...optionalFields({
    isFirstTransaction: z.boolean(),
    transactionAmount: numeric,
    transactionCurrency: z.string(),
    transactionId: z.union([z.number(), z.string()]),
  }),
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
