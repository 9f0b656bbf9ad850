import { z } from 'zod';
import { CURRENCY } from '@/app/format';
import { hasText } from '@/app/i18n';
import { Colors } from '@/ui/theme';

const { confirmation3, dangerous2 } = Colors.status;

export const TRANSACTION_STATUS_COLORS = {
  SUCCESS: confirmation3,
  PENDING: Colors.brandYellow,
  IN_PROGRESS: Colors.brandYellow,
  DECLINED: dangerous2,
  ERROR: dangerous2,
  FAILED: dangerous2,
};

const Transaction = z
  .object({
    transactionId: z.number(),
    /** In ms. */
    regDate: z.number(),
    /** Without a sign: the type says which way the money went. */
    amount: z.number(),
    currencyCode: z.enum(CURRENCY),
    statusCode: z.enum(Object.keys(TRANSACTION_STATUS_COLORS) as StatusCode[]),
    /** The platform may add types; they are shown under a common name. */
    transactionType: z.string(),
    offerType: z.string().optional(),
  })
  .transform(({ offerType, transactionType, ...transaction }) => ({
    ...transaction,
    transactionType: offerType ? `${transactionType}_${offerType}` : transactionType,
  }));

type StatusCode = keyof typeof TRANSACTION_STATUS_COLORS;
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

/** All pages as one list. A transaction that came while the pages were read moves one into two. */
export function joinPages(pages: readonly Transaction[][]): Transaction[] {
  return [...new Map(pages.flat().map((one) => [one.transactionId, one])).values()];
}
