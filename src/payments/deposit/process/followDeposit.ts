import { openSession } from '@/app/account';
import {
  buildDepositContext,
  type DepositContext,
  type DepositInput,
  TrackingManager,
} from '@/app/tracking/events';
import { offerTrigger } from '@/bonuses';
import { followTransfer } from '../../exchange/followTransfer';
import { showPaymentFailure } from '../../exchange/showPaymentFailure';
import { showDepositStatus } from '../status/showDepositStatus';
import { getDeposit, isDepositRunning, leaveProvider, setDeposit } from './depositStore';

/** What analytics will hear of a deposit once it has succeeded, by transaction. */
const startedDeposits = new Map<string, DepositContext>();

export function rememberDeposit(transactionId: string, started: DepositInput) {
  const context = buildDepositContext(started);
  if (context) startedDeposits.set(transactionId, context);
}

/** Asks how the transfer stands until it has ended, and shows it wherever the customer is then. */
export async function followDeposit(transactionId: string, isBlik = false): Promise<void> {
  leaveProvider();
  if (isDepositRunning(getDeposit())) return;
  const followed = { step: 'followed', transactionId, isBlik } as const;
  setDeposit({ ...followed, status: 'PENDING' });
  showDepositStatus();

  const { client, isCurrent } = openSession();
  const outcome = await followTransfer(transactionId, { client, wait });
  if (!isCurrent()) return;

  const isPaid = outcome.type === 'done';
  setDeposit({ ...followed, status: isPaid ? 'SUCCESS' : 'ERROR' });
  showDepositStatus();
  if (isPaid) onPaid(transactionId);
  if (outcome.type === 'failed') showPaymentFailure('deposit-status', outcome);
}

function onPaid(transactionId: string) {
  const context = startedDeposits.get(transactionId);
  if (context) TrackingManager.logDepositSuccess(context);
  startedDeposits.delete(transactionId);
  offerTrigger();
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
