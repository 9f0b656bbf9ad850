/*
 * Checks the count that starts and stops the shared pulse, by comparing its opacity before and
 * after 200 ms of fake time.
 */
import { createPulse } from './pulse';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the pulse runs from the first block to the last', () => {
  const { opacity, increaseActiveLoaders, decreaseActiveLoaders } = createPulse(0.4);
  function isMoving() {
    const before = opacity.get();
    jest.advanceTimersByTime(200);
    return opacity.get() !== before;
  }

  // One decrease too many must leave the count at 0. At -1, the two increases and the decrease
  // after it would end at 0 and stop the pulse.
  decreaseActiveLoaders();
  increaseActiveLoaders();
  increaseActiveLoaders();
  decreaseActiveLoaders();
  expect(isMoving()).toBe(true);

  decreaseActiveLoaders();
  expect(isMoving()).toBe(false);

  increaseActiveLoaders();
  // A restart begins at the initial opacity, not where the cancelled animation stopped.
  expect(opacity.get()).toBeCloseTo(0.4);
  decreaseActiveLoaders();
});
