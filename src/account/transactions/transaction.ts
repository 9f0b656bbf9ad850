import { z } from 'zod';
import { CURRENCY } from '@/app/format';
import { hasText } from '@/app/i18n';
import { optionalFields } from '@/kit/data';

const StatusCode = z.enum(['SUCCESS', 'PENDING', 'IN_PROGRESS', 'DECLINED', 'ERROR', 'FAILED']);
export type StatusCode = z.infer<typeof StatusCode>;

/** The types of which the app knows. The platform may add others. */
export const TRANSACTION_STATUSES = [
  'PRZELEWY_24_DEPOSIT',
  'PRZELEWY_24_BLIK_DEPOSIT',
  'PRZELEWY_24_PAYOUT',
  'TPAY_DEPOSIT',
  'TPAY_BLIK_DEPOSIT',
  'BONUS_DEPOSIT',
  'BANK_DEPOSIT',
  'BET_PLACED',
  'BANK_PAYOUT',
  'BANK_PAYOUT_REVERSAL',
  'BONUS_CANCEL',
  'BET_WON',
  'BET_WON_REVERSAL',
  'BET_CASHOUT',
  'TVBET_PAYOUT',
  'TVBET_DEPOSIT',
  'WAGER_BONUS_RELEASED_PAYOUT',
  'WAGER_BONUS_RELEASED_DEPOSIT',
];

/** The kinds of offers that a transaction can be about. */
export const OFFER_STATUSES = ['SINGLE_BET_CASHBACK', 'TURNOVER_BALANCE_FREEBET', 'TURNOVER_BONUS'];

/** @public */
export const PROVIDERS = { PRZELEWY_24: 'Przelewy 24', TPAY: 'Tpay' } as const;

const Transaction = z
  .object({
    transactionId: z.number(),
    /** In ms. */
    regDate: z.number(),
    /** Without a sign: the type says which way the money went. */
    amount: z.number(),
    currencyCode: z
      .enum(CURRENCY)
      .nullish()
      .transform((code) => code ?? CURRENCY.PLN),
    statusCode: StatusCode,
    transactionType: z.string(),
    ...optionalFields({ offerType: z.string() }),
  })
  .transform(({ offerType, transactionType, ...transaction }) => ({
    ...transaction,
    transactionType: offerType ? `${transactionType}_${offerType}` : transactionType,
  }));

export type Transaction = z.infer<typeof Transaction>;

export const TransactionHistory = z.array(Transaction);

const TEXTS = 'vm_common:kpx.profile.transactionHistory.';

const OFFER_ENDING = new RegExp(`_(${OFFER_STATUSES.join('|')})$`);

/** The texts decide which types bring money in and which take it out. */
export function describeType(type: string): { sign: '+' | '-' | ''; textKey: string } {
  // A bet won with a bonus has no text of its own, and is shown as a bet won.
  for (const name of [type, type.replace(OFFER_ENDING, '')]) {
    const incoming = `${TEXTS}types.incoming.${name}`;
    const outgoing = `${TEXTS}types.outgoing.${name}`;
    if (hasText(incoming)) return { sign: '+', textKey: incoming };
    if (hasText(outgoing)) return { sign: '-', textKey: outgoing };
  }
  return { sign: '', textKey: `${TEXTS}types.default` };
}

export function getStatusKey(status: StatusCode) {
  return `${TEXTS}status.${status === 'FAILED' ? 'ERROR' : status}`;
}
