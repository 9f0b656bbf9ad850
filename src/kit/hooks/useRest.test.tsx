import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useRest } from './useRest';

test('a cause that comes anew just as its rest ends has a rest of its own', () => {
  jest.useFakeTimers();
  let comesAnew = true;
  const { result } = renderHook(() => {
    const [cause, setCause] = useState<number | undefined>(8);
    useRest(cause, 600, () => setCause(comesAnew ? 8 : undefined));
    return cause;
  });
  act(() => jest.advanceTimersByTime(600));
  expect(result.current).toBe(8);
  comesAnew = false;
  act(() => jest.advanceTimersByTime(600));
  expect(result.current).toBeUndefined();
  jest.useRealTimers();
});

test('a finger whose end is never heard does not hold a rest up for good', () => {
  jest.useFakeTimers();
  const end = jest.fn();
  const { result } = renderHook(() => useRest(8, 600, end));
  act(() => result.current.onTouchStart?.({} as GestureResponderEvent));
  const rest = () => act(() => jest.advanceTimersByTime(600));
  rest();
  expect(end).not.toHaveBeenCalled();
  for (let rests = 0; rests < 5; rests++) rest();
  expect(end).toHaveBeenCalled();
  jest.useRealTimers();
});
