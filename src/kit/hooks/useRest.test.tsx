import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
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
