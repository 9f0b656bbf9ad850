import { openSession, type SessionClient } from '@/app/account';
import { translate } from '@/app/i18n';
import {
  endMoneyRequest,
  forgetMoneyRequest,
  moveMoney,
  type Outcome,
  tellMoneySuccess,
} from '@/app/money';
import {
  buildDepositContext,
  type DepositContext,
  type DepositInput,
  TrackingManager,
} from '@/app/tracking/events';
import { offerTrigger } from '@/bonuses';
import { removeModal } from '@/kit/modals';
import { getOpeningLink } from '@/platform/links';
import { followTransfer, isUntold } from '../../exchange/followTransfer';
import { showStatus } from '../../status/showStatus';
import { tellPaymentFailure } from '../../status/tellPaymentFailure';
import { isReturn } from '../provider-page/providerAddresses';
import { BegunDeposit, DEPOSIT, DEPOSIT_LOOKS } from './depositView';
import { keepEnd, useEndedDeposits } from './endedDeposits';

/** What analytics will hear of a deposit once it has succeeded, by transaction. */
const startedDeposits = new Map<string, DepositContext>();

export function rememberDeposit(transactionId: string, started: DepositInput) {
  const context = buildDepositContext(started);
  if (context) startedDeposits.set(transactionId, context);
}

/** Goes on with what was kept of a deposit when the app or the session ended. */
export function resumeDeposit(key: string, memo: unknown) {
  const deposit = BegunDeposit.safeParse(memo).data;
  // Without a transaction's number the platform cannot be asked. So the sheet says that the outcome
  // is unknown, until the customer has seen it.
  if (!deposit) {
    endMoneyRequest(key, { status: 'unknown' }, { memo, tell: () => showStatus(DEPOSIT) });
    return;
  }
  forgetMoneyRequest(key);
  if (deposit.isUnproven) followLink(deposit.transactionId);
  else if (key === DEPOSIT.key) void followDeposit(deposit);
  // A customer who left the provider's page has often paid nothing, and such a payment never ends:
  // one answer is enough.
  else followInBackground(deposit, { isAnswerEnough: true });
}

/**
 * Follows the deposit that a link names, if there is one: it may have been begun on the operator's
 * website. The platform is asked first, and of what it does not tell the customer hears nothing.
 */
export function followLink(transactionId: string) {
  const { client } = openSession();
  const key = keyOf(transactionId);
  const deposit = { transactionId, isAwaited: true, isUnproven: true };
  void moveMoney(key, {
    memo: deposit,
    send: () => followTransfer(transactionId, { client, wait, maxQuestions: 1 }),
    onOutcome(first) {
      forgetMoneyRequest(key);
      if (isUntold(first) || useEndedDeposits.getState().ids.includes(transactionId)) return;
      const isLost = first.status === 'unknown' && first.error !== undefined;
      void followDeposit({ ...deposit, isUnproven: isLost });
    },
  });
}

/** Follows a deposit that this session has not begun. */
function followDeposit(begun: BegunDeposit): Promise<void> {
  const { client } = openSession();
  let deposit = begun;
  return moveMoney(DEPOSIT.key, {
    memo: begun,
    async send(remember) {
      // Android may have ended the app on the provider's page. If the way back from there has started
      // it again, the customer has done their part.
      const isBack = isReturn((await getOpeningLink()) ?? '', '');
      if (isBack) deposit = { ...begun, isAwaited: true };
      return seeThrough(deposit, client, remember);
    },
    onOutcome: (outcome) => tellEnd(deposit, outcome),
  });
}

/**
 * Asks how the deposit stands until it has ended. Whoever has left the provider's page may begin
 * another one after the first answer.
 */
export async function seeThrough(
  deposit: BegunDeposit,
  client: SessionClient,
  remember: (deposit: BegunDeposit) => void,
): Promise<Outcome> {
  const { isAwaited } = deposit;
  remember(deposit);
  showStatus(DEPOSIT);
  const outcome = await follow(deposit, { client, isAnswerEnough: !isAwaited });
  if (outcome.status === 'done') remember({ ...deposit, isAwaited: true, isUnproven: false });
  return outcome;
}

export function tellEnd(deposit: BegunDeposit, outcome: Outcome) {
  if (outcome.status === 'done') return showStatus(DEPOSIT);
  // Nobody has begun it: the link has made it up.
  if (deposit.isUnproven && isUntold(outcome)) {
    forgetMoneyRequest(DEPOSIT.key);
    return removeModal(DEPOSIT.modalKey);
  }
  if (deposit.isAwaited) return tellPaymentFailure(DEPOSIT, outcome);
  // Nothing is told, and what is forgotten comes here only once.
  forgetMoneyRequest(DEPOSIT.key);
  if (outcome.status === 'unknown') followInBackground(deposit);
}

/** Under which one goes on beside whatever else is paid in. */
const keyOf = (transactionId: string) => `${DEPOSIT.key} ${transactionId}`;

/** For a customer who has gone on: only a success is news, and other deposits may begin meanwhile. */
function followInBackground(deposit: BegunDeposit, options?: { isAnswerEnough: boolean }) {
  const { client } = openSession();
  const key = keyOf(deposit.transactionId);
  void moveMoney(key, {
    memo: deposit,
    send: () => follow(deposit, { client, ...options }),
    onOutcome({ status }) {
      if (status !== 'done') return;
      const { title, subtitle } = DEPOSIT_LOOKS.done;
      tellMoneySuccess(key, translate(subtitle), { title: translate(title) });
    },
  });
}

async function follow(
  { transactionId, isAwaited }: BegunDeposit,
  options: { client: SessionClient; isAnswerEnough?: boolean },
) {
  const outcome = await followTransfer(transactionId, { wait, ...options });
  // Only whoever waits is told of a refusal.
  const isTold = outcome.status === 'done' || (outcome.status === 'refused' && isAwaited);
  if (isTold) keepEnd(transactionId);
  if (outcome.status === 'done') {
    const context = startedDeposits.get(transactionId);
    if (context) TrackingManager.logDepositSuccess(context);
    startedDeposits.delete(transactionId);
    offerTrigger();
  }
  return outcome;
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
