/*
 * Checks what the launch wrapper takes from the app beneath and what it gives back when unmounted:
 * the back key in the first test, the screen reader's place in the second.
 */
import { render } from '@testing-library/react-native';
import { AccessibilityInfo, type View } from 'react-native';
import { onBackKey } from '@/platform/backKey';
import { pressBackKey } from '@/platform/backKey.web';
import { startReaderAt } from '@/platform/readerFocus';
import { LaunchScreenWrapper } from './LaunchScreenWrapper';

test('the back key never moves the app beneath, and goes back to it when the view is gone', () => {
  const [moveApp, leaveView] = [jest.fn(() => true), jest.fn()];
  onBackKey(moveApp);

  const view = { label: 'Offline', testID: 'view', children: null };
  const { rerender, unmount } = render(<LaunchScreenWrapper {...view} />);
  // A pop-up may open beneath.
  const closePopup = onBackKey(moveApp);
  // No onBack is given yet, so this press must do nothing at all.
  pressBackKey();
  rerender(<LaunchScreenWrapper {...view} onBack={leaveView} />);
  pressBackKey();
  // Two presses so far: the app got neither, and the view got the one made after onBack was
  // passed.
  expect([moveApp, leaveView].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  // With the pop-up's handler gone too, the one registered before the view must get the next
  // press.
  closePopup();
  unmount();
  pressBackKey();
  expect(moveApp).toHaveBeenCalledTimes(1);
});

test('a screen reader begins at the name of the screen beneath once the view is gone', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { unmount } = render(
    <LaunchScreenWrapper label="Splash" testID="view">
      {null}
    </LaunchScreenWrapper>,
  );
  const title = { props: { id: 'title' } } as unknown as View;
  startReaderAt(title);
  jest.runAllTimers();
  // Forgets the focus events sent so far, so that only those caused by the unmount are counted.
  focus.mockClear();

  unmount();
  jest.runAllTimers();
  expect(focus.mock.calls).toEqual([[title, 'focus']]);
  jest.useRealTimers();
});
