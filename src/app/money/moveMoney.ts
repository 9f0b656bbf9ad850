import { DOUBLE_TAP_MS } from '@/kit/doubleTap';
import { isSignedInSelector, useAuthStore } from '../auth';
import { takeBackMoneyTrouble } from './moneyMessages';
import { judgeFailure, type Outcome } from './outcome';
import {
  moneyRequestSelector,
  openRecord,
  requestsInSelector,
  useMoneyStore,
  type MoneyRequest,
} from './store';

/** For this long after a request without a clear answer a press does nothing: money may have moved. */
const PAUSE_AFTER_UNKNOWN_MS = 2000;

interface MoneyOrder<Answer> {
  /**
   * What helps to find out after a restart what became of the request. It is saved before anything
   * is sent. Leave it out for a request that moves no money by itself.
   */
  memo?: unknown;
  /**
   * Sends, once. Resolves with what the server has said; what it throws is judged. `remember`
   * replaces the memo, for instance by the number that the server has given.
   */
  send: (remember: (memo: unknown) => void) => Promise<Outcome<Answer>>;
  /** Runs only for the customer who asked, wherever they have gone meanwhile. */
  onOutcome?: (outcome: Outcome<Answer>) => void;
}

/**
 * The one way to send a request that moves money. While one of the same key is under way, and just
 * after it, a press does nothing. Nothing is ever repeated by itself.
 */
export async function moveMoney<Answer>(
  key: string,
  { memo, send, onOutcome }: MoneyOrder<Answer>,
): Promise<void> {
  const record = openRecord(key);
  if (!takesPress(record.read())) return;
  const pressedAt = performance.now();
  takeBackMoneyTrouble(key);
  const note = (known: unknown) => record.write({ status: 'running', memo: known, pressedAt });
  note(memo);

  const outcome = await settle(() => send(note));
  const { memo: lastMemo } = record.read();
  record.write({
    status: outcome.status,
    outcome,
    memo: lastMemo,
    pressedAt,
    endedAt: performance.now(),
  });
  if (record.isForPresentCustomer()) onOutcome?.(outcome);
}

async function settle<Answer>(send: () => Promise<Outcome<Answer>>): Promise<Outcome<Answer>> {
  try {
    return await send();
  } catch (error) {
    return judgeFailure(error);
  }
}

function takesPress({ status, pressedAt, endedAt }: MoneyRequest) {
  // A fast answer can come between the halves of a double tap, before anybody has read it.
  if (status === 'running' || !hasPassed(DOUBLE_TAP_MS, pressedAt)) return false;
  return status !== 'unknown' || hasPassed(PAUSE_AFTER_UNKNOWN_MS, endedAt);
}

const hasPassed = (ms: number, since = -Infinity) => performance.now() - since >= ms;

export const getMoneyRequest = (key: string) => moneyRequestSelector(key)(useMoneyStore.getState());

/** Whoever sends the requests of a key names the type of their answers. */
export const useMoneyRequest = <Answer>(key: string) =>
  useMoneyStore(moneyRequestSelector(key)) as MoneyRequest<Answer>;

/** Whether the customer waits for one of their requests: no pop-up may open then. */
export const useIsMoneyMoving = () =>
  useMoneyStore((state) => requestsInSelector('running')(state).length > 0);

/**
 * At the launch and after each sign-in, calls `resume` for each request that may have moved money
 * and whose outcome is unknown. Returns the function that stops it.
 */
export function resumeMoneyRequests(resume: (key: string, memo: unknown) => void) {
  return useAuthStore.subscribe(
    isSignedInSelector,
    (isSignedIn) => {
      if (!isSignedIn) return;
      for (const { key, memo } of requestsInSelector('unknown')(useMoneyStore.getState()))
        resume(key, memo);
    },
    { fireImmediately: true },
  );
}

/** The outcome has been seen, or has become known in another way. A running request is kept. */
export function forgetMoneyRequest(key: string) {
  const record = openRecord(key);
  const { status } = record.read();
  if (status === 'unknown') takeBackMoneyTrouble(key);
  if (status !== 'running') record.remove();
}
