/*
 * Counts selector runs to show that a batch of changes reaches a mounted component as one notice.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore, createWithEqFunction, inOneNotice } from '.';

test('many changes count at once but run a selector once, also when the work fails', () => {
  const store = createStore(() => ({ count: 0 }));
  const useCount = createWithEqFunction(store);
  const selector = jest.fn(({ count }: { count: number }) => count);
  const { result } = renderHook(() => useCount(selector));
  const addOne = () => store.setState({ count: store.getState().count + 1 });
  selector.mockClear();

  const work = () => {
    // Each step reads the count that the one before has set, which gives 3; the nested call joins
    // the running batch instead of ending it early.
    addOne();
    inOneNotice(addOne);
    addOne();
    throw new Error('broken');
  };
  act(() => expect(() => inOneNotice(work)).toThrow('broken'));
  expect(result.current).toBe(3);
  expect(selector).toHaveBeenCalledTimes(1);

  act(addOne);
  expect(result.current).toBe(4);
});
