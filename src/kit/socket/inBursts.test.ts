/*
 * Runs one paced receiver with an interval of 50 ms against a fake clock, to tell what is handled
 * at once from what waits.
 */
import { recordedCalls } from '@/platform/recorder';
import { inBursts } from './inBursts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the first message goes at once, the next together and in order, past one that fails', () => {
  const handled: unknown[] = [];
  const receive = inBursts(
    (message) => {
      if (message === 'bad') throw new Error('does not fit');
      handled.push(message);
    },
    50,
    'Feed',
  );

  [1, 2, 'bad', 3].forEach(receive);
  expect(handled).toEqual([1]);
  jest.advanceTimersByTime(50);
  expect(handled).toEqual([1, 2, 3]);
  expect(recordedCalls('reporter')).toHaveLength(1);

  // An interval that ends with nothing waiting starts no other, so the next message goes at once.
  jest.advanceTimersByTime(50);
  expect(jest.getTimerCount()).toBe(0);
  receive(4);
  expect(handled).toEqual([1, 2, 3, 4]);
});
