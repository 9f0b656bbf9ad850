import type { Outcome } from '@/app/money';
import type { WalletType } from '../vocabulary';

/** A smaller fall at once may be taken unread: live odds never rest. */
const NOTICEABLE = 0.9;

/** What the customer takes a press on the place button to mean. */
export interface Terms {
  /** What is bet on, and how, whatever the stake. */
  bet: string | false;
  /** The possible win of each złoty; 0 while the slip is locked or not priced yet. */
  rate: number;
  acceptsFalls: boolean;
  /** How many selections the server has taken out. */
  goneCount: number;
  /** Missing in a new slip: nobody can have read yet which one pays. */
  wallet?: WalletType;
  /** The last try was refused, or its answer lost. */
  failure?: Outcome;
}

export interface SeenTerms {
  /** What the customer could read last. */
  read: Terms;
  now: Terms;
  /** The last ones that had become worse by themselves. Nothing once they have been read. */
  news?: Terms;
}

export const readTerms = (now: Terms): SeenTerms => ({ read: now, now, news: undefined });

export function nextTerms({ read, now: before, news }: SeenTerms, next: Terms): SeenTerms {
  // A suspended market comes back at other odds than it had.
  const isSuspended = next.rate === 0 && next.bet === before.bet;
  const now = isSuspended ? { ...next, rate: before.rate } : next;
  if (!isWorse(now, read)) return { read: { ...now, wallet: read.wallet }, now, news: undefined };
  return { read, now, news: news && !isWorse(now, before) ? news : now };
}

function isWorse(now: Terms, before: Terms) {
  const hasFallen = now.bet === before.bet && now.rate > 0 && now.rate < NOTICEABLE * before.rate;
  return (
    (hasFallen && !now.acceptsFalls) ||
    now.goneCount > before.goneCount ||
    (before.wallet !== undefined && now.wallet !== before.wallet) ||
    (now.failure !== undefined && now.failure !== before.failure)
  );
}
