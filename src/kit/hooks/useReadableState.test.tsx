import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { useReadableState } from './useReadableState';

/** An amount that can be typed, and follows a stored one. */
function useAmount({ stored }: { stored: number }) {
  const [amount, setAmount, readAmount, followAmount] = useReadableState(stored);
  const [followed, setFollowed] = useState(stored);
  if (followed !== stored) {
    setFollowed(stored);
    followAmount(stored);
  }
  return { amount, setAmount, readAmount };
}

test('what is read is what is shown, also when a typed amount gives way before it has rendered', () => {
  const { result, rerender } = renderHook(useAmount, { initialProps: { stored: 20 } });
  act(() => result.current.setAmount(15));
  act(() => {
    result.current.setAmount(18);
    expect(result.current.readAmount()).toBe(18);
    rerender({ stored: 15 });
  });
  expect(result.current.amount).toBe(15);
  expect(result.current.readAmount()).toBe(15);
});
