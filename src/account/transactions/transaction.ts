import { z } from 'zod';
import { CURRENCY } from '@/app/format';
import { hasText } from '@/app/i18n';

const StatusCode = z.enum(['SUCCESS', 'PENDING', 'IN_PROGRESS', 'DECLINED', 'ERROR', 'FAILED']);
export type StatusCode = z.infer<typeof StatusCode>;

const Transaction = z
  .object({
    transactionId: z.number(),
    /** In ms. */
    regDate: z.number(),
    /** Without a sign: the type says which way the money went. */
    amount: z.number(),
    currencyCode: z.enum(CURRENCY),
    statusCode: StatusCode,
    /** The platform may add types; they are shown under a common name. */
    transactionType: z.string(),
    offerType: z.string().optional(),
  })
  .transform(({ offerType, transactionType, ...transaction }) => ({
    ...transaction,
    transactionType: offerType ? `${transactionType}_${offerType}` : transactionType,
  }));

export type Transaction = z.infer<typeof Transaction>;

export const TransactionHistory = z.array(Transaction);

const TEXTS = 'vm_common:kpx.profile.transactionHistory.';

/** The texts decide which types bring money in and which take it out. */
export function describeType(type: string): { sign: '+' | '-' | ''; textKey: string } {
  const incoming = `${TEXTS}types.incoming.${type}`;
  const outgoing = `${TEXTS}types.outgoing.${type}`;
  if (hasText(incoming)) return { sign: '+', textKey: incoming };
  if (hasText(outgoing)) return { sign: '-', textKey: outgoing };
  return { sign: '', textKey: `${TEXTS}types.default` };
}

export function getStatusKey(status: StatusCode) {
  return `${TEXTS}status.${status === 'FAILED' ? 'ERROR' : status}`;
}
