/*
 * Follows the toasts that tell of money requests: which of them share one, replace one another or
 * go with a screen. Most tests call the message functions directly; the last goes through
 * `moveMoney`, since only a request in the store can still be unread.
 */
import { useToastStore } from '@/kit/toasts';
import { takeBackMoneyMessage, takeBackRefusals, tellMoneyTrouble } from './moneyMessages';
import { moveMoney, READING_MS } from './moveMoney';

/**
 * A hidden toast may stay in the list while it leaves, so it is not counted as shown.
 */
const shown = () =>
  useToastStore
    .getState()
    .toasts.filter(({ isLeaving }) => !isLeaving)
    .map(({ message }) => message);

beforeEach(() => useToastStore.setState({ toasts: [] }));

test.each(['error', 'warning'] as const)(
  'of two requests with the same %s, neither takes back the message of the other',
  (type) => {
    tellMoneyTrouble('cashout 1', type, 'Not paid');
    tellMoneyTrouble('cashout 2', type, 'Not paid');
    // Both keys hold the same toast, so it is hidden only when the second key lets go of it.
    takeBackMoneyMessage('cashout 1');
    expect(shown()).toEqual(['Not paid']);
    takeBackMoneyMessage('cashout 2');
    expect(shown()).toEqual([]);
  },
);

test('of one request only the last word stands', () => {
  tellMoneyTrouble('cashout 1', 'warning', 'Perhaps paid');
  tellMoneyTrouble('cashout 1', 'error', 'Not paid');
  expect(shown()).toEqual(['Not paid']);
});

test('with a screen goes the clear no to its own requests, and no doubt', () => {
  tellMoneyTrouble('cashout 1', 'warning', 'Perhaps paid');
  tellMoneyTrouble('cashout 2', 'error', 'Not paid');
  tellMoneyTrouble('bet', 'error', 'Not placed');
  // The warning stays for its type, the bet for its key.
  takeBackRefusals((key) => key.startsWith('cashout'));
  expect(shown()).toEqual(['Perhaps paid', 'Not placed']);
});

test('a clear no that comes as the screen is left stays until it can have been read', async () => {
  jest.useFakeTimers();
  await moveMoney('cashout 3', {
    send: async () => ({ status: 'refused', reason: 'other' }),
    onOutcome: () => tellMoneyTrouble('cashout 3', 'error', 'Not paid'),
  });
  takeBackRefusals(() => true);
  expect(shown()).toEqual(['Not paid']);
  // By now the request is marked as read, so the same call takes its message back.
  jest.advanceTimersByTime(READING_MS);
  takeBackRefusals(() => true);
  expect(shown()).toEqual([]);
});
