/*
 * Checks that pacing and error handling work together in one receiver: a message that fails is
 * reported and the rest of its burst still arrives.
 */
import { recordedCalls } from '@/platform/recorder';
import { createReceiver } from './messages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the first message of a burst goes at once, the next together and in order, past one that fails', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const handled: unknown[] = [];
  const receive = createReceiver({
    webSocketName: 'Feed',
    burstMs: 50,
    handle(message) {
      if (message === 'bad') throw new Error('does not fit');
      handled.push(message);
    },
  });
  // The receiver takes JSON texts; the socket is merely handed through, so an empty object will
  // do.
  const send = (message: unknown) => receive(JSON.stringify(message), {} as WebSocket);

  [1, 2, 'bad', 3].forEach(send);
  expect(handled).toEqual([1]);
  jest.advanceTimersByTime(50);
  expect(handled).toEqual([1, 2, 3]);
  expect(recordedCalls('reporter')).toHaveLength(1);

  // The empty interval that ends at 100 ms makes the feed quiet again, so 4 need not wait.
  jest.advanceTimersByTime(50);
  expect(jest.getTimerCount()).toBe(0);
  send(4);
  expect(handled).toEqual([1, 2, 3, 4]);
});
