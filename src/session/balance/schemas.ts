import { z } from 'zod';
import { listOf, numeric, optionalFields, recordOf } from '@/kit/data';
import { toDecimalText } from '@/kit/decimal';
import { OfferItemBaseSchema } from './offerItem';

export const BalanceType = {
  MAIN: 'MAIN_CUSTOMER_ACCOUNT_BALANCE',
  BONUS: 'TURNOVER_BONUS',
  FREE_BET: 'TURNOVER_BALANCE_FREEBET',
} as const;
export type BalanceType = (typeof BalanceType)[keyof typeof BalanceType];

/**
 * In PLN, whether or not it says so. A sum of binary numbers can be a hair below the 30.00 that is shown,
 * and would not pay it.
 */
const CustomerBalance = z.object({
  amount: numeric.transform((amount) => Number(toDecimalText(amount, 2))),
});

const CustomerBalances = z
  .object({
    // A message may leave out the main balance, and the last one still holds. But a malformed one must
    // fail the whole message: before there is a last one, the customer would see no money.
    [BalanceType.MAIN]: CustomerBalance.optional(),
    ...optionalFields({
      [BalanceType.BONUS]: CustomerBalance,
      [BalanceType.FREE_BET]: CustomerBalance,
    }),
  })
  .refine((balances) => Object.values(balances).some(Boolean), {
    error: 'At least one balance must be present',
  });
export type CustomerBalances = z.infer<typeof CustomerBalances>;

const WsOffersData = recordOf(listOf(OfferItemBaseSchema));
export type WsOffersData = z.infer<typeof WsOffersData>;

export const BalanceWebSocketResponses = z.union([
  // The older form, read as the newer one.
  z
    .object({ notificationType: z.literal('CUSTOMER_BALANCE'), customerBalances: CustomerBalances })
    .transform((old) => ({ type: old.notificationType, data: { balance: old.customerBalances } })),
  z.discriminatedUnion('type', [
    z.object({
      type: z.literal('INITIAL_STATE'),
      data: z.object({ balance: CustomerBalances, ...optionalFields({ offers: WsOffersData }) }),
    }),
    z.object({
      type: z.literal('CUSTOMER_BALANCE'),
      data: z.object({ balance: CustomerBalances }),
    }),
    z.object({ type: z.literal('CUSTOMER_OFFERS'), data: z.object({ offers: WsOffersData }) }),
  ]),
  z
    .object({ error: z.enum(['SESSION_EXPIRED', 'INVALID_SESSION']) })
    .transform(({ error }) => ({ type: error })),
]);
