import { DOUBLE_TAP_MS } from '@/kit/doubleTap';
import { useAuthStore } from '../auth';
import { takeBackAllMoneyMessages, takeBackMoneyMessage } from './moneyMessages';
import { judgeFailure, type Outcome } from './outcome';
import {
  isUnheard,
  moneyRequestSelector,
  openRecord,
  presentCustomerSelector,
  presentRequestsSelector,
  useMoneyStore,
  type MoneyRequest,
} from './store';

/** For this long after a request without a clear answer a press does nothing: money may have moved. */
const PAUSE_AFTER_UNKNOWN_MS = 2000;

/** Nobody can have read an outcome any sooner. */
export const READING_MS = 1000;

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
  /**
   * Runs only for the customer who asked, wherever they have gone meanwhile. If they are signed out
   * by then, it runs once they are back.
   */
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
  takeBackMoneyMessage(key);
  const note = (known: unknown) => record.write({ status: 'running', memo: known });
  note(memo);
  const startedAt = performance.now();

  const outcome = await settle(() => send(note));
  const { memo: lastMemo } = record.read();
  const tell = onOutcome && (() => onOutcome(outcome));
  const isTold = record.isForPresentCustomer();
  record.write({
    status: outcome.status,
    outcome,
    memo: lastMemo,
    endedAt: performance.now(),
    tell,
    isTold,
  });
  const hasMoved = outcome.status !== 'refused' && lastMemo !== undefined;
  if (hasMoved) movementListeners.forEach((listener) => listener(startedAt));
  if (isTold) tell?.();
}

/** Gets the moment of the press: a moment of this run of the app, `performance.now()`. */
type MovementListener = (startedAt: number) => void;

const movementListeners = new Set<MovementListener>();

/** Runs `listener` each time money has moved, or may have. Returns the function that stops it. */
export function onMoneyMoved(listener: MovementListener) {
  movementListeners.add(listener);
  return () => void movementListeners.delete(listener);
}

async function settle<Answer>(send: () => Promise<Outcome<Answer>>): Promise<Outcome<Answer>> {
  try {
    return await send();
  } catch (error) {
    return judgeFailure(error);
  }
}

/**
 * A fast answer can come between the halves of a double tap, before anybody has read it. The pause
 * begins with the outcome, not with the press: a busy phone may handle the second half long after
 * the first.
 */
function takesPress({ status, endedAt }: MoneyRequest) {
  const pause = status === 'unknown' ? PAUSE_AFTER_UNKNOWN_MS : DOUBLE_TAP_MS;
  return status !== 'running' && hasPassed(pause, endedAt);
}

const hasPassed = (ms: number, since = -Infinity) => performance.now() - since >= ms;

export const getMoneyRequest = (key: string) => moneyRequestSelector(key)(useMoneyStore.getState());

/** Whoever sends the requests of a key names the type of their answers. */
export const useMoneyRequest = <Answer>(key: string) =>
  useMoneyStore(moneyRequestSelector(key)) as MoneyRequest<Answer>;

/** Whether the customer waits for one of their requests: no pop-up may open then. */
export const useIsMoneyMoving = () =>
  useMoneyStore((state) =>
    presentRequestsSelector(state).some(({ status }) => status === 'running'),
  );

/** Finds out how a request ended. False for one that is none of its own. */
type Resume = (key: string, memo: unknown) => boolean;

const resumers = new Set<Resume>();

/**
 * At the launch and after each sign-in, calls `resume` for each request that may have moved money
 * and whose outcome is unknown. Returns the function that stops it.
 */
export function resumeMoneyRequests(resume: Resume) {
  resumers.add(resume);
  for (const { key, status, memo } of presentRequests())
    if (status === 'unknown') resume(key, memo);
  return () => void resumers.delete(resume);
}

const presentRequests = () => presentRequestsSelector(useMoneyStore.getState());

useAuthStore.subscribe(presentCustomerSelector, (customerId) => {
  // Neither a visitor nor the next customer may read them.
  takeBackAllMoneyMessages();
  if (customerId === undefined) keepUnread();
  else tellUnheard();
});

/** A sign-out takes away what has just been told, before anybody can have read it. */
function keepUnread() {
  for (const { key, ...request } of presentRequests())
    if (request.isTold && !hasPassed(READING_MS, request.endedAt))
      openRecord(key).write({ ...request, isTold: false });
}

function tellUnheard() {
  for (const { key, ...request } of presentRequests()) {
    const { status, memo, tell } = request;
    const isNews = isUnheard(request);
    if (isNews) openRecord(key).write({ ...request, isTold: true });
    // Whoever can find out how it ended tells more than that nobody knew.
    const isResumed = status === 'unknown' && [...resumers].some((resume) => resume(key, memo));
    if (isNews && !isResumed) tell?.();
  }
}

/**
 * The outcome has been seen, or has become known in another way. A running request is kept, and so is
 * one whose customer has yet to hear of it.
 */
export function forgetMoneyRequest(key: string) {
  const record = openRecord(key);
  const request = record.read();
  if (request.status !== 'running' && !isUnheard(request)) record.remove();
}
