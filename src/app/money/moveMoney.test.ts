/*
 * Drives money requests with fake timers and answers that come on demand, to pin down when a press
 * counts and who hears the outcome. Requests belong to the customer who was signed in at the
 * press, so the tests switch customers and look at the same key again. Restarts are played by
 * loading the modules afresh: what lives in memory is lost, and only what was stored comes back.
 */
import { AxiosError } from 'axios';
import { useAuthStore } from '../auth';
import {
  forgetMoneyRequest,
  getMoneyRequest,
  moveMoney,
  resumeMoneyRequests,
  tellInView,
} from './moveMoney';
import type { Outcome } from './outcome';
import { useMoneyStore } from './store';

const DONE = { status: 'done', answer: 50 } as const;
const jan = {
  customerId: 101,
  login: 'jan',
  firstName: 'Jan',
  lastName: 'Nowak',
  email: 'jan@example.com',
  mobileNumber: '600700801',
  language: 'pl',
  countryCode: 'PL',
  sessionStart: 1,
  accountStatus: 1,
};
const signIn = (customerId: number) =>
  useAuthStore.getState().signIn(`token ${customerId}`, { ...jan, customerId });

beforeEach(() => {
  jest.useFakeTimers();
  signIn(101);
  // This clears the requests alone. Listeners and resumers live in the module and outlast a test
  // unless it stops them.
  useMoneyStore.setState({ requests: {} });
});

/** A request whose answer comes when the test says so. */
function press() {
  // `moveMoney` calls `send` before its first wait, so the real function is in place once `press`
  // returns. After an ignored press this empty one stays.
  let answer: (said: Outcome<number> | Error) => void = () => {};
  const send = jest.fn(
    () =>
      new Promise<Outcome<number>>((resolve, reject) => {
        answer = (said) => (said instanceof Error ? reject(said) : resolve(said));
      }),
  );
  const onOutcome = jest.fn();
  const end = moveMoney('deposit', { memo: { amount: 50 }, send, onOutcome });
  // Gives the answer, then hands back the promise of `moveMoney`: whoever awaits it finds the
  // outcome already recorded and, if the customer is there, told.
  return { answer: (said: Outcome<number> | Error) => (answer(said), end), send, onOutcome };
}

describe('presses', () => {
  test('one request at a time, and none by a double tap whose second half a busy phone handles late', async () => {
    const first = press();
    expect(getMoneyRequest('deposit').status).toBe('running');
    jest.advanceTimersByTime(500);
    expect(press().send).not.toHaveBeenCalled();
    await first.answer(DONE);
    expect(first.onOutcome.mock.calls).toEqual([[DONE]]);

    // The pause counts from the answer, not from the press 500 ms earlier: 399 ms after the answer
    // a press is still ignored, at 400 ms it sends.
    jest.advanceTimersByTime(399);
    expect(press().send).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(press().send).toHaveBeenCalledTimes(1);
  });

  test('after an unknown outcome the next press counts only once it can have been read', async () => {
    const lost = press();
    jest.advanceTimersByTime(30_000);
    await lost.answer(new AxiosError('Lost'));
    expect(lost.onOutcome).toHaveBeenCalledWith(expect.objectContaining({ status: 'unknown' }));

    jest.advanceTimersByTime(1999);
    expect(press().send).not.toHaveBeenCalled();
    // The ignored press has written nothing: the unknown outcome and its memo still stand.
    expect(getMoneyRequest('deposit')).toMatchObject({ status: 'unknown', memo: { amount: 50 } });
    jest.advanceTimersByTime(1);
    expect(press().send).toHaveBeenCalledTimes(1);
  });
});

describe('who learns', () => {
  test('the customer who asked, once they are back, and nobody meanwhile', async () => {
    const first = press();
    useAuthStore.getState().signOut();
    // The sign-out is completed by a timer. From then on the key reads as idle, because nobody is
    // present to own a request.
    jest.runAllTimers();
    expect(getMoneyRequest('deposit').status).toBe('idle');
    signIn(102);

    // The other customer's own request neither waits for the first nor replaces it.
    const second = press();
    expect(second.send).toHaveBeenCalledTimes(1);
    useAuthStore.getState().signOut();
    // The session lasts for one more turn, but nobody is there to hear.
    await second.answer(DONE);
    jest.runAllTimers();
    await first.answer({ status: 'unknown' });
    expect([first.onOutcome.mock.calls, second.onOutcome.mock.calls]).toEqual([[], []]);

    // Each outcome has waited in its own customer's record, so this sign-in tells the first one
    // alone.
    signIn(101);
    expect(first.onOutcome.mock.calls).toEqual([[{ status: 'unknown' }]]);
    signIn(102);
    expect(second.onOutcome.mock.calls).toEqual([[DONE]]);
    expect(getMoneyRequest('deposit').status).toBe('done');
  });

  test('once more, if the session ends before they can have read it, and never after that', async () => {
    const { answer, onOutcome } = press();
    await answer(DONE);
    // Round one leaves 1 ms too early, so the outcome is told a second time. That telling starts a
    // new reading time, which round two lets run out: the count stays at 2.
    for (const [ms, times] of [
      [999, 2],
      [1000, 2],
    ] as const) {
      jest.advanceTimersByTime(ms);
      // What closes with the session puts nothing away.
      useAuthStore.getState().signOut();
      forgetMoneyRequest('deposit');
      // The reading timer runs out here too, but with no customer present it marks nothing as
      // read.
      jest.runAllTimers();
      signIn(102);
      signIn(101);
      expect(onOutcome).toHaveBeenCalledTimes(times);
    }
    expect(getMoneyRequest('deposit').status).toBe('idle');
  });

  test('once more in the next view, if theirs goes before they can have read it', async () => {
    const { answer, onOutcome } = press();
    let leaveView = tellInView();
    await answer(DONE);
    for (const ms of [999, 1000]) {
      jest.advanceTimersByTime(ms);
      // Leaving at 999 ms puts a new object in the record, so the timer of the old one no longer
      // marks it as read and the next view tells it again. At 1000 ms it is already read and left
      // alone.
      leaveView();
      jest.advanceTimersByTime(5000);
      leaveView = tellInView();
      expect(onOutcome).toHaveBeenCalledTimes(2);
    }
  });

  test('not again what they have put away at once', async () => {
    const { answer, onOutcome } = press();
    await answer(DONE);
    // The customer is still signed in, so even unread news is removed. After a sign-out the same
    // call would keep it.
    forgetMoneyRequest('deposit');
    expect(getMoneyRequest('deposit').status).toBe('idle');
    signIn(102);
    signIn(101);
    expect(onOutcome).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['that nobody has heard of', () => useAuthStore.getState().signOut()],
    ['told a moment ago', () => {}],
  ])('after a restart too: a success %s is asked about again', async (_, leave) => {
    const { answer } = press();
    leave();
    await answer(DONE);

    jest.resetModules();
    // Both modules come from the same fresh registry, so they share one new auth store.
    const restarted = jest.requireActual<typeof import('./moveMoney')>('./moveMoney');
    const auth = jest.requireActual<typeof import('../auth')>('../auth');
    const resume = jest.fn(() => true);
    auth.useAuthStore.getState().signOut();
    jest.runAllTimers();
    // With nobody signed in there is no request to go through yet; the sign-in calls `resume`. It
    // is called for unknown outcomes only, so the stored success has come back as unknown.
    restarted.resumeMoneyRequests(resume);
    expect(resume).not.toHaveBeenCalled();
    auth.useAuthStore.getState().signIn('token 101', jan);
    expect(resume.mock.calls).toEqual([['deposit', { amount: 50 }]]);
  });

  test('nobody is told of a doubt that somebody can clear', async () => {
    const lost = press();
    const stop = resumeMoneyRequests((key) => key === 'deposit');
    useAuthStore.getState().signOut();
    await lost.answer({ status: 'unknown' });
    jest.runAllTimers();
    signIn(101);
    expect(lost.onOutcome).not.toHaveBeenCalled();
    // Otherwise this resumer would go on claiming unknown deposits at later sign-ins.
    stop();
  });
});

test('after a restart a request without an answer is unknown, with its last memo', async () => {
  // Not awaited, since it does not end. The memo is replaced before the call returns.
  void moveMoney('deposit', {
    memo: { amount: 50 },
    async send(remember) {
      remember({ transactionId: 8001 });
      return new Promise(() => {});
    },
  });
  // Without a memo the request counts as moving no money, and the restart forgets it.
  void moveMoney('target 7', { send: () => new Promise(() => {}) });
  await moveMoney('cashout 7', {
    memo: { amount: 9 },
    async send() {
      // The error carries its request's headers, which must not reach the storage with the
      // outcome.
      throw Object.assign(new AxiosError('Lost'), { config: { headers: { session: 'S101' } } });
    },
  });
  // What a request is sent with stays out of the storage.
  expect(localStorage.getItem('money-requests')).not.toContain('S101');

  jest.resetModules();
  const restarted = jest.requireActual<typeof import('./moveMoney')>('./moveMoney');
  expect(restarted.getMoneyRequest('deposit')).toMatchObject({
    status: 'unknown',
    memo: { transactionId: 8001 },
  });
  expect(restarted.getMoneyRequest('target 7').status).toBe('idle');
  const resume = jest.fn(() => true);
  // The session has outlived this restart, so `resume` is called at once, without a sign-in.
  restarted.resumeMoneyRequests(resume);
  expect(resume.mock.calls).toEqual([
    ['deposit', { transactionId: 8001 }],
    ['cashout 7', { amount: 9 }],
  ]);
});
