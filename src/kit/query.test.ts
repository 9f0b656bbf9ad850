/*
 * Checks on a fake clock that a mutation without an observer leaves the cache one second after its
 * answer.
 */
import { getQueryClient } from './query';

test('what was sent is forgotten a second after the answer, also when its screen left before', async () => {
  jest.useFakeTimers();
  // The spy must come after the fake timers, which put their own `setTimeout` in place.
  const looks = jest.spyOn(globalThis, 'setTimeout');
  const cache = getQueryClient().getMutationCache();
  const answer = new Promise((resolve) => setTimeout(resolve, 10_000));
  const request = cache.build(getQueryClient(), { mutationFn: () => answer });
  void request.execute({ password: 'Haslo1!a' });

  await jest.advanceTimersByTimeAsync(9_999);
  expect(cache.getAll()).toEqual([request]);
  // At a `gcTime` of 1000 the cache looks about once a second; at 0 it would look far more often.
  expect(looks.mock.calls.length).toBeLessThan(20);
  await jest.advanceTimersByTimeAsync(1_001);
  expect(cache.getAll()).toEqual([]);
  jest.useRealTimers();
});
