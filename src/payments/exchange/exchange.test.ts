import type { SessionClient } from '@/app/account';
import { isExpectedRefusal } from '@/app/account/reportFailure';
import { exchange } from './exchange';
import { followTransfer } from './followTransfer';

const INITIALIZE = 'payment/payment/initialize';
const PROCESS = 'payment/payment/process';
const OK = { success: true };
const NOTHING_MORE = {
  externalRequestUrl: null,
  isFirstTransaction: null,
  transactionAmount: null,
};
const TAKEN = { ...OK, transactionId: '8001', manuallyFinished: null, ...NOTHING_MORE };
const PAGE = '<html>Who are you?</html>';

const order = { providerId: 1, amount: 50, extras: { callbackUrl: 'url', voucherCode: '' } };
const transaction = { providerId: 1, transactionAmount: 50, transactionCurrency: 'PLN' };

// What axios throws: without an answer, with the platform's code, with a status.
const failure = (fields = {}) =>
  Object.assign(new Error('Failed'), { isAxiosError: true, ...fields });
const lost = failure();
const answered = (status: number) => failure({ response: { status } });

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

    expect(outcome).toMatchObject({ status: 'done', answer: { ...OK, transactionId: '8001' } });
    expect(onAccepted).toHaveBeenCalledTimes(1);
    expect(sent).toEqual([
      [INITIALIZE, transaction],
      [PROCESS, { callbackUrl: 'url', ...transaction }],
    ]);
  });

  test.each([
    ['no provider', { ...order, providerId: 0 }, [], 0, 'other'],
    ['a "no" to the question', order, [{ success: false, responseCode: 1020 }], 1, 'other'],
    ['no answer to the question', order, [lost], 1, 'other'],
    ['a page in answer to the question', order, [PAGE], 1, 'other'],
    ['the end of the session', order, [failure({ code: '421' })], 1, 'signed-out'],
    ['a "no" to the payment', order, [OK, { success: false }], 2, 'other'],
  ])('after %s nothing has moved', async (_, given, answers, requests, reason) => {
    const { client, sent } = clientWith(...answers);
    expect(await exchange(given, { client })).toMatchObject({ status: 'refused', reason });
    expect(sent).toHaveLength(requests);
  });

  test.each([
    ['no answer', lost],
    ['a page', PAGE],
    ['a success that cannot be read', { ...OK, externalRequestUrl: 5 }],
  ])('%s to the payment itself leaves it open', async (_, answer) => {
    const { client, sent } = clientWith(OK, answer);
    await expect(exchange(order, { client })).rejects.toThrow();
    expect(sent).toHaveLength(2);
  });

  test.each([
    [1, 2006],
    [2, '2006'],
  ])('a refusal in step %d has its code %j and its details', async (step, responseCode) => {
    const refusal = { success: false, responseCode, responseText: 'Turnover' };
    const { client } = clientWith(...[OK, refusal].slice(2 - step));
    const { error } = (await exchange(order, { client })) as { error?: unknown };
    expect(error).toMatchObject({ code: '2006', response: { data: refusal } });
    expect(isExpectedRefusal(error)).toBe(step === 1);
  });
});

describe('the status of a transfer', () => {
  async function follow(answers: unknown[], isAnswerEnough = false) {
    const { client, sent } = clientWith(...answers);
    const wait = jest.fn(async () => {});
    const { status } = await followTransfer('80/01', { client, wait, isAnswerEnough });
    return { status, questions: sent.length, waits: wait.mock.calls.length, path: sent[0] };
  }
  const times = (count: number, answer: unknown) => Array.from({ length: count }, () => answer);

  test.each([
    ['SUCCESS', ['SUCCESS'], 'done', 1],
    ['DECLINED after a while', ['PENDING', 'IN_PROGRESS', 'DECLINED'], 'refused', 3],
    ['FAILED', ['FAILED'], 'refused', 1],
    ['SUSPENDED', ['SUSPENDED'], 'unknown', 1],
    ['SUCCESS as the last answer', [...times(29, 'PENDING'), 'SUCCESS'], 'done', 30],
    ['PENDING for good', ['PENDING'], 'unknown', 30],
    ['a question refused', [answered(404)], 'unknown', 1],
    ['the end of the session', ['PENDING', failure({ code: '421' })], 'unknown', 2],
    ['trouble, then SUCCESS', [lost, answered(503), answered(429), PAGE, 'SUCCESS'], 'done', 5],
    ['no answer for good', [lost], 'unknown', 30],
  ])('%s', async (_, answers, status, questions) => {
    const path = '/payment/transfer/80%2F01/status';
    expect(await follow(answers)).toEqual({ status, questions, waits: questions - 1, path });
  });

  test('whoever needs only an answer has the first one', async () => {
    expect(await follow([lost, 'PENDING'], true)).toMatchObject({
      status: 'unknown',
      questions: 2,
    });
  });
});
