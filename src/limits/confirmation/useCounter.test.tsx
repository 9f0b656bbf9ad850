import { act, renderHook } from '@testing-library/react-native';
import { useCounter } from './useCounter';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000));
};

test('it waits for its start, counts down to its stop and says so once', () => {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useCounter({ startTime: 5, stopTime: 3, onEnd }));
  wait(2);
  expect(result.current.counter).toBe(5);

  act(() => result.current.start());
  wait(1);
  expect(result.current).toMatchObject({ counter: 4, isFinished: false });
  wait(3);
  expect(result.current).toMatchObject({ counter: 3, isFinished: true });
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('who leaves before the end hears nothing of it', () => {
  const onEnd = jest.fn();
  const { result, unmount } = renderHook(() => useCounter({ startTime: 1, onEnd }));
  act(() => result.current.start());
  unmount();
  wait(2);
  expect(onEnd).not.toHaveBeenCalled();
});
