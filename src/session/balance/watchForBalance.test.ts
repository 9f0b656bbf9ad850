import { moveMoney, type Outcome } from '@/app/money';
import { useBalanceStore } from './balanceStore';
import { BalanceType } from './schemas';
import { watchForBalance } from './watchForBalance';

const DONE: Outcome = { status: 'done', answer: 50 };
const REFUSED: Outcome = { status: 'refused', reason: 'other' };

let amount = 5;
const hearBalance = () =>
  useBalanceStore.getState().setBalances({ [BalanceType.MAIN]: { amount: amount++ } });

test.each([
  ['money has moved, and no balance comes', DONE, 1000, undefined, 1],
  ['money may have moved', { status: 'unknown' } as const, 1000, undefined, 1],
  ['the last balance came just before the press', DONE, 1000, -100, 1],
  ['the last balance came early in a long payment', DONE, 60_000, 10_000, 1],
  ['the balance comes before the answer', DONE, 60_000, 58_000, 0],
  ['the balance comes after the answer', DONE, 1000, 3000, 0],
  ['nothing was taken', REFUSED, 1000, undefined, 0],
])('%s', async (request, outcome, answerMs, balanceMs, reopenings) => {
  jest.useFakeTimers();
  hearBalance();
  const reopen = jest.fn();
  const stop = watchForBalance(reopen);
  if (balanceMs !== undefined) setTimeout(hearBalance, 1000 + balanceMs);
  jest.advanceTimersByTime(1000);
  const answer = new Promise<Outcome>((resolve) => setTimeout(() => resolve(outcome), answerMs));
  void moveMoney(request, { memo: {}, send: () => answer });
  await jest.advanceTimersByTimeAsync(120_000);
  expect(reopen).toHaveBeenCalledTimes(reopenings);
  stop();
});

test('the first balance is asked for until it comes', () => {
  jest.useFakeTimers();
  useBalanceStore.getState().resetStore();
  const reopen = jest.fn();
  const stop = watchForBalance(reopen);
  jest.advanceTimersByTime(35_000);
  hearBalance();
  jest.advanceTimersByTime(120_000);
  expect(reopen).toHaveBeenCalledTimes(2);
  stop();
});
