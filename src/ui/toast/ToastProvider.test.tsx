/*
 * Shows toasts through the store's own functions and reads the outcome from the screen, with both
 * hosts of toasts mounted as siblings. Each test starts from an emptied store and a fresh render
 * under fake timers, so time moves only when a test moves it. The tests count toasts with a helper
 * that itself spends time, so the moments they check are sums of all the calls before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { translate } from '@/app/i18n';
import { setBackground } from '@/kit/background';
import { showToast, useToastStore } from '@/kit/toasts';
import { StayingToasts, ToastProvider } from '.';

/**
 * The async variant lets promises settle between timers, and `act` lets React render what they
 * changed before the next assertion.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Lets the time pass, and then the fading of a toast whose time it ended. */
async function toastsAfter(ms: number) {
  await pass(ms);
  // Adds to the clock at each call. Arguments of 1000, 3500 and 100 look at 1200, 4900 and 5200
  // ms.
  await pass(200);
  return screen.queryAllByTestId('toast-item').length;
}

beforeEach(() => {
  // Has to come before the render, so that timers which the hosts start are fake ones as well.
  jest.useFakeTimers();
  // The store outlives a test, and toasts left in it would be counted in the next one.
  useToastStore.setState({ toasts: [] });
  render(
    <>
      <StayingToasts />
      <ToastProvider />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

test('a toast stays its own time, five seconds when it names none', async () => {
  act(() => {
    showToast.info('sb_base:tabs.new');
    showToast.error('Finished text', { duration: 1000 });
  });
  expect(await toastsAfter(1000)).toBe(1);
  expect(screen.getByText(translate('sb_base:tabs.new'))).toBeTruthy();
  // At 4900 ms the default toast still stands. The next call crosses 5000 and leaves 200 ms for
  // the fade.
  expect(await toastsAfter(3500)).toBe(1);
  expect(await toastsAfter(100)).toBe(0);
});

test('the time of a toast begins once the app is in front', async () => {
  act(() => {
    setBackground(true);
    showToast.success('Bet placed');
  });
  expect(await toastsAfter(60_000)).toBe(1);
  act(() => setBackground(false));
  // Counted from the return to the front this is 4700 ms, so the minute in the background has used
  // up nothing.
  expect(await toastsAfter(4500)).toBe(1);
  expect(await toastsAfter(500)).toBe(0);
});

test('what stays is pushed out by nothing, and is closed one by one', async () => {
  const stays = { duration: 'until-closed' } as const;
  act(() => {
    ['Check your bet.', 'Check your balance.'].forEach((text) => showToast.warning(text, stays));
    ['1', '2', '3', '4'].forEach((text) => showToast.info(text));
  });
  // Four passing toasts are one too many: the oldest goes, while the two older staying ones
  // remain.
  expect(screen.queryByText('1')).toBeNull();
  expect(await toastsAfter(60_000)).toBe(1);

  // Staying toasts show one at a time, the newest first, so closing one uncovers the one before
  // it.
  for (const text of ['Check your balance.', 'Check your bet.']) {
    expect(screen.getByTestId('toast-item')).toHaveTextContent(text);
    fireEvent.press(screen.getByRole('button'));
  }
  expect(await toastsAfter(0)).toBe(0);
});

test('links fill their places or follow the message, and hide the toast when they say so', async () => {
  const callback = jest.fn();
  const links = {
    0: { text: 'help', callback },
    1: { text: 'Chat', callback, hideOnPress: true },
  };
  act(() => void showToast.error('Ask for |ANCHOR:0| now.', { links }));
  // Link 0 has a mark in the message and replaces it. Link 1 has none and is put at the end.
  expect(screen.getByTestId('toast-item')).toHaveTextContent('Ask for help now. Chat');

  fireEvent.press(screen.getByText('help'));
  expect(await toastsAfter(0)).toBe(1);
  fireEvent.press(screen.getByText('Chat'));
  expect(await toastsAfter(0)).toBe(0);
  expect(callback).toHaveBeenCalledTimes(2);
});

test('only the bars around a link mark are marks', () => {
  const links = { 0: { text: 'details', callback() {} } };
  act(() => void showToast.info('Until 04.03 | 12:00, see |ANCHOR:0| | Kelvaro', { links }));
  expect(screen.getByTestId('toast-item')).toHaveTextContent(
    'Until 04.03 | 12:00, see details | Kelvaro',
  );
});

test('a toast waits for the action of its link', async () => {
  const callback = () => new Promise((resolve) => setTimeout(resolve, 8000));
  const link = { text: 'Retry', action: { callback, showLoading: true }, hideOnPress: true };
  act(() => void showToast.warning('Failed.', { links: { 0: link } }));

  fireEvent.press(screen.getByText('Retry'));
  // 7200 ms are past the usual five seconds, yet the callback resolves only at 8000, which the
  // last call reaches before its 200 ms of fading.
  expect(await toastsAfter(7000)).toBe(1);
  expect(screen.queryByText('Retry')).toBeNull();
  expect(await toastsAfter(800)).toBe(0);
});

test('a toast that has the focus stays, and from then on once more its time', async () => {
  const callback = jest.fn();
  act(() => void showToast.error('Failed.', { links: { 0: { text: 'Retry', callback } } }));
  fireEvent(screen.getByText('Retry'), 'focus');
  expect(await toastsAfter(60_000)).toBe(1);
  fireEvent(screen.getByText('Retry'), 'blur');
  // The blur grants the full five seconds again, not a remainder: 4700 ms after it the toast is
  // still there.
  expect(await toastsAfter(4500)).toBe(1);
  expect(await toastsAfter(500)).toBe(0);
});
