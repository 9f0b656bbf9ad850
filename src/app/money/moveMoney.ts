import { DOUBLE_TAP_MS, startPause } from '@/kit/doubleTap';
import { judgeFailure } from '../account';
import { useAuthStore } from '../auth';
import { takeBackAllMoneyMessages, takeBackMoneyMessage } from './moneyMessages';
import type { Outcome } from './outcome';
import {
  isNews,
  moneyRequestSelector,
  openRecord,
  presentCustomerSelector,
  presentRequestsSelector,
  useMoneyStore,
  type MoneyRecord,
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
   * Tells the outcome, and does nothing else: it runs only for the customer who asked, wherever they
   * have gone meanwhile, and once more if they were gone before they could read it. What must happen
   * once, whoever is there, stands in `send`.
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

  // A copy, since each outcome has a pause of its own.
  const outcome = { ...(await settle(() => send(note))) };
  const { memo: lastMemo } = record.read();
  rest(outcome);
  const hasMoved = outcome.status !== 'refused' && lastMemo !== undefined;
  if (hasMoved) movementListeners.forEach((listener) => listener(startedAt));
  end(record, outcome, { memo: lastMemo, tell: onOutcome && (() => onOutcome(outcome)) });
}

type Ending = Pick<MoneyRequest, 'memo' | 'tell'>;

function end(record: MoneyRecord, outcome: Outcome, ending: Ending) {
  record.write({ status: outcome.status, outcome, ...ending });
  if (record.isForPresentCustomer()) tellNews(record);
}

/**
 * For whoever has found out what became of a request that was unknown. From now on its outcome is
 * news like any other.
 */
export function endMoneyRequest(key: string, outcome: Outcome, ending: Ending) {
  takeBackMoneyMessage(key);
  end(openRecord(key), outcome, ending);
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

/** Outcomes that came a moment ago: a press on their request does nothing. */
const resting = new WeakSet<Outcome>();

/**
 * A fast answer can come between the halves of a double tap, before anybody has read it. So the pause
 * begins with the outcome, not with the press.
 */
function rest(outcome: Outcome) {
  resting.add(outcome);
  const pause = outcome.status === 'unknown' ? PAUSE_AFTER_UNKNOWN_MS : DOUBLE_TAP_MS;
  startPause(pause, () => resting.delete(outcome));
}

const takesPress = ({ status, outcome }: MoneyRequest) =>
  status !== 'running' && !(outcome && resting.has(outcome));

function tellNews(record: MoneyRecord) {
  const request = record.read();
  if (isNews(request)) request.tell?.();
  letRead(record);
}

/** For what has just been told. It stays news until its customer has had the time to read it. */
function letRead(record: MoneyRecord) {
  const request = record.read();
  if (!isNews(request)) return;
  startPause(READING_MS, () => {
    if (record.read() === request && record.isForPresentCustomer())
      record.write({ ...request, isRead: true });
  });
}

export const getMoneyRequest = (key: string) => moneyRequestSelector(key)(useMoneyStore.getState());

/** Whoever sends the requests of a key names the type of their answers. */
export const useMoneyRequest = <Answer>(key: string) =>
  useMoneyStore(moneyRequestSelector(key)) as MoneyRequest<Answer>;

/** Runs `listener` each time the present customer's request of this key becomes another. */
export const watchMoneyRequest = (key: string, listener: (request: MoneyRequest) => void) =>
  useMoneyStore.subscribe(moneyRequestSelector(key), listener);

/** Whether the customer waits for one of their requests: no pop-up may open then. */
export const useIsMoneyMoving = () =>
  useMoneyStore((state) =>
    presentRequestsSelector(state).some(({ status }) => status === 'running'),
  );

/**
 * For the view in which outcomes are told, as it mounts: one that the last view has taken along before
 * it could be read is told again. Doubts are for `resumeMoneyRequests`. Returns the function for the
 * view's end.
 */
export function tellInView() {
  const getUnread = () =>
    presentRequests()
      .filter((request) => isNews(request) && request.status !== 'unknown')
      .map(({ key }) => openRecord(key));
  getUnread().forEach(tellNews);
  // Another object is not the one that is just being read.
  return () => getUnread().forEach((record) => record.write({ ...record.read() }));
}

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
  if (customerId === undefined) return;
  for (const { key, status, memo } of presentRequests()) {
    // Whoever can find out how it ended tells more than that nobody knew.
    const isResumed = status === 'unknown' && [...resumers].some((resume) => resume(key, memo));
    if (isResumed) letRead(openRecord(key));
    else tellNews(openRecord(key));
  }
});

/**
 * The customer has put the outcome away, or it has become known in another way. A running request is
 * kept. So is news that only the end of the session takes away: its customer has yet to read it.
 */
export function forgetMoneyRequest(key: string) {
  const record = openRecord(key);
  const request = record.read();
  const isTakenAway = isNews(request) && !record.isForPresentCustomer();
  if (request.status !== 'running' && !isTakenAway) record.remove();
}
