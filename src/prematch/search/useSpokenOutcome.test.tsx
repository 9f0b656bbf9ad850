/*
 * Checks with fake timers that a search outcome is announced once after the typing stops, and not
 * after the hook has unmounted.
 */
import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { useSearchResultsStore } from '@/offer/search';
import { useSpokenOutcome } from './useSpokenOutcome';

test('whoever types slowly hears one outcome, once the typing has ended', () => {
  jest.useFakeTimers();
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();
  const { clearSearchResults, setIsIdle, stopLoading } = useSearchResultsStore.getState();
  const { unmount } = renderHook(useSpokenOutcome);

  setIsIdle(false);
  for (const _key of 'wola') {
    clearSearchResults();
    jest.advanceTimersByTime(200);
    stopLoading();
    jest.advanceTimersByTime(800);
  }
  // Loading last ended 800 ms ago, short of the 1500 ms wait; the next 1000 ms carry it past.
  expect(say).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(say.mock.calls).toEqual([['Brak wyników']]);

  // Leaves an announcement pending, which the unmount has to cancel.
  clearSearchResults();
  stopLoading();
  unmount();
  jest.advanceTimersByTime(5000);
  expect(say).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
