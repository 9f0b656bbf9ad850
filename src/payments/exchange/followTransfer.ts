import { isAxiosError } from 'axios';
import type { SessionClient } from '@/app/account';
import type { Outcome } from './exchange';
import { PaymentStatus } from './schemas';

const PAUSE_MS = 2000;
const MAX_QUESTIONS = 30;

interface FollowTools {
  client: Pick<SessionClient, 'get'>;
  wait: (ms: number) => Promise<unknown>;
}

/** Asks how a transfer stands until it has ended, for about a minute. */
export async function followTransfer(
  transactionId: string,
  { client, wait }: FollowTools,
): Promise<Exclude<Outcome, { type: 'quiet' }>> {
  const path = `/payment/transfer/${encodeURIComponent(transactionId)}/status`;

  for (let question = 1; ; question++) {
    const isLast = question === MAX_QUESTIONS;
    try {
      const { data } = await client.get(path);
      const status = PaymentStatus.parse(data);
      if (status === 'SUCCESS') return { type: 'done' };
      if (status === 'ERROR' || isLast) return { type: 'refused' };
    } catch (error) {
      // The customer is often in the bank's app by now, and the phone may hold this one's line.
      const isLost = isAxiosError(error) && !error.response;
      if (!isLost || isLast) return { type: 'failed', error, isUncertain: true };
    }
    await wait(PAUSE_MS);
  }
}
