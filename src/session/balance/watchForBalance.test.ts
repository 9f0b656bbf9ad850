import { moveMoney, type Outcome } from '@/app/money';
import { useBalanceStore } from './balanceStore';
import { BalanceType } from './schemas';
import { watchForBalance } from './watchForBalance';

const DONE: Outcome = { status: 'done', answer: 50 };
const REFUSED: Outcome = { status: 'refused', reason: 'other' };

let amount = 5;
const hearBalance = () =>
  useBalanceStore
    .getState()
    .setBalances({ [BalanceType.MAIN]: { amount: amount++, currency: 'PLN' } });

test.each([
  ['money has moved, and no balance comes', DONE, undefined, 1],
  ['money may have moved', { status: 'unknown' } as const, undefined, 1],
  ['the balance came long before', DONE, -4000, 1],
  ['the balance comes before the answer', DONE, -1000, 0],
  ['the balance comes after the answer', DONE, 1000, 0],
  ['nothing was taken', REFUSED, undefined, 0],
])('%s', async (request, outcome, balanceAtMs, reopenings) => {
  jest.useFakeTimers();
  const reopen = jest.fn();
  const stop = watchForBalance(reopen);
  if (balanceAtMs !== undefined) setTimeout(hearBalance, 5000 + balanceAtMs);
  jest.advanceTimersByTime(5000);
  await moveMoney(request, { memo: {}, send: async () => outcome });
  jest.advanceTimersByTime(60_000);
  expect(reopen).toHaveBeenCalledTimes(reopenings);
  stop();
});
