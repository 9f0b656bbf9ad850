import type { SessionClient } from '@/app/account';
import { isExpectedRefusal } from '@/app/account/expectedRefusals';
import { exchange, type Refusal } from './exchange';
import { followTransfer } from './followTransfer';

const INITIALIZE = 'payment/payment/initialize';
const PROCESS = 'payment/payment/process';
const OK = { success: true };
const TAKEN = { ...OK, transactionId: 8001, manuallyFinished: null };

const order = { providerId: 1, amount: 50, extras: { callbackUrl: 'url', voucherCode: '' } };
const transaction = { providerId: 1, transactionAmount: 50, transactionCurrency: 'PLN' };

/** Answers each request in turn; an error among the answers is thrown. */
function clientWith(...answers: unknown[]) {
  const sent: unknown[] = [];
  async function next(path: string, body?: object) {
    sent.push(body ? [path, body] : path);
    const data = answers.length > 1 ? answers.shift() : answers[0];
    if (data instanceof Error) throw data;
    return { data, config: { url: path } } as Awaited<ReturnType<SessionClient['post']>>;
  }
  return { client: { get: next, post: next }, sent };
}

describe('the two steps of a payment', () => {
  test('the second carries the extras that are filled in', async () => {
    const { client, sent } = clientWith(OK, TAKEN);
    const onAccepted = jest.fn(() => expect(sent).toHaveLength(1));
    const outcome = await exchange(order, { client, onAccepted });

    expect(outcome).toEqual({ type: 'done', payment: { transactionId: 8001 } });
    expect(onAccepted).toHaveBeenCalledTimes(1);
    expect(sent).toEqual([
      [INITIALIZE, transaction],
      [PROCESS, { callbackUrl: 'url', ...transaction }],
    ]);
  });

  test.each([
    ['no provider', { ...order, providerId: 0 }, [], 0, 'failed'],
    ['a refusal', order, [{ success: false, responseCode: 1020 }], 1, 'failed'],
    ['an empty answer', order, [undefined], 1, 'failed'],
    ['a lost first answer', order, [new Error('Lost')], 1, 'failed'],
    ['a second "no"', order, [OK, { success: false }], 2, 'refused'],
    ['a lost second answer', order, [OK, new Error('Lost')], 2, 'failed'],
    ['an unreadable success', order, [OK, { ...OK, externalRequestUrl: null }], 2, 'failed'],
  ])('%s ends it, and nothing is repeated', async (_, given, answers, requests, type) => {
    const { client, sent } = clientWith(...answers);
    expect((await exchange(given, { client })).type).toBe(type);
    expect(sent).toHaveLength(requests);
  });

  test('a refusal that is not settled with the customer fails with its code and details', async () => {
    const refusal = { success: false, responseCode: 2006, responseText: 'Turnover' };
    const asked: Refusal[] = [];
    const answerWith = (isSettled: boolean) =>
      exchange(order, {
        client: clientWith(refusal).client,
        ask: async (about) => (asked.push(about), isSettled),
      });

    expect(await answerWith(true)).toEqual({ type: 'quiet' });
    const outcome = await answerWith(false);
    const error = outcome.type === 'failed' && outcome.error;
    expect(error).toMatchObject({
      message: '[Payment-init] Turnover',
      code: '2006',
      response: { data: refusal },
    });
    expect(isExpectedRefusal(error)).toBe(true);
    expect(asked).toEqual([refusal, refusal]);
  });
});

describe('the status of a transfer', () => {
  async function follow(...answers: unknown[]) {
    const { client, sent } = clientWith(...answers);
    const wait = jest.fn(async () => {});
    const { type } = await followTransfer('80/01', { client, wait });
    return { type, questions: sent.length, waits: wait.mock.calls.length, path: sent[0] };
  }
  const times = (count: number, answer: unknown) => Array.from({ length: count }, () => answer);
  // What axios throws when no answer comes.
  const lost = Object.assign(new Error('Lost'), { isAxiosError: true });
  const refused = Object.assign(new Error('No'), { isAxiosError: true, response: {} });

  test.each([
    ['SUCCESS', ['SUCCESS'], 'done', 1],
    ['DECLINED after a while', ['PENDING', 'IN_PROGRESS', 'DECLINED'], 'refused', 3],
    ['SUSPENDED', ['SUSPENDED'], 'refused', 1],
    ['SUCCESS as the last answer', [...times(29, 'PENDING'), 'SUCCESS'], 'done', 30],
    ['PENDING for good', ['PENDING'], 'refused', 30],
    ['an unknown status', ['PAID'], 'failed', 1],
    ['a refused question', [refused], 'failed', 1],
    ['a lost answer, then SUCCESS', ['PENDING', lost, 'SUCCESS'], 'done', 3],
    ['no answer for good', [lost], 'failed', 30],
  ])('%s', async (_, answers, type, questions) => {
    const path = '/payment/transfer/80%2F01/status';
    expect(await follow(...answers)).toEqual({ type, questions, waits: questions - 1, path });
  });
});
