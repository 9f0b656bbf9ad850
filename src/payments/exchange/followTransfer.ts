import { mayPass, type SessionClient } from '@/app/account';
import type { Outcome } from '@/app/money';
import { TransferStatus } from './schemas';

const PAUSE_MS = 2000;
const MAX_QUESTIONS = 30;

interface FollowTools {
  client: Pick<SessionClient, 'get'>;
  wait: (ms: number) => Promise<unknown>;
  /** Whether any answer will do, be it that the transfer goes on. */
  isAnswerEnough?: boolean;
  maxQuestions?: number;
}

/**
 * Asks how a transfer stands until it has ended, for about a minute. Only the transfer's own status
 * is an outcome: a question that fails says nothing about the money.
 */
export async function followTransfer(
  transactionId: string,
  { client, wait, isAnswerEnough, maxQuestions = MAX_QUESTIONS }: FollowTools,
): Promise<Outcome<undefined>> {
  const path = `/payment/transfer/${encodeURIComponent(transactionId)}/status`;
  let error: unknown;

  for (let question = 1; question <= maxQuestions; question++) {
    if (question > 1) await wait(PAUSE_MS);
    try {
      const status = TransferStatus.parse((await client.get(path)).data);
      error = undefined;
      if (status === 'paid') return { status: 'done', answer: undefined };
      if (status === 'refused') return { status: 'refused', reason: 'other' };
      if (status === 'unclear' || isAnswerEnough) break;
    } catch (failure) {
      error = failure;
      // The customer is often in the bank's app by now, where Android may cut this app's
      // connection.
      if (!mayPass(failure)) break;
    }
  }
  return { status: 'unknown', error };
}

/** The platform does not tell: there is no such transfer, or it is somebody else's. */
export const isUntold = (outcome: Outcome) =>
  outcome.status === 'unknown' && !mayPass(outcome.error);
