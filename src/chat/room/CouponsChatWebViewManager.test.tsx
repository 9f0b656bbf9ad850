/*
 * Runs the hidden coupons room under fake timers, with a second component that shares bets through
 * the same provider. The page is played by the test: load() speaks for it, and the scripts sent to
 * it collect in injected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useFeaturesStore } from '@/app/flags';
import { CouponsChatProvider, useShareBetOnChat } from '@/coupons';
import { coupon } from '@/coupons/testing/coupon';
import { ThemeProvider } from '@/ui/theme';
import { CouponsChatWebViewManager } from './CouponsChatWebViewManager';

const injected: string[] = [];
const findPage = () => screen.UNSAFE_queryByType('WebView' as never);
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function load() {
  const data = '{"type":"app","body":{"action":"loaded"}}';
  fireEvent(findPage()!, 'message', { nativeEvent: { data } });
}

/**
 * Sharer copies the hook's result out of the render, and the returned function reads it at each
 * call, so it uses the share of the latest render. The node mock stands behind the web view's ref.
 */
function showSharer() {
  const sharer: Partial<ReturnType<typeof useShareBetOnChat>> = {};
  function Sharer() {
    Object.assign(sharer, useShareBetOnChat());
    return null;
  }
  const createNodeMock = () => ({ injectJavaScript: (script: string) => injected.push(script) });
  render(
    <CouponsChatProvider>
      <CouponsChatWebViewManager />
      <Sharer />
    </CouponsChatProvider>,
    { createNodeMock, wrapper: ThemeProvider },
  );
  return (barcode: string) => sharer.share!(coupon(barcode));
}

beforeEach(() => {
  jest.useFakeTimers();
  injected.length = 0;
  useFeaturesStore.setState({ features: { watchersApiKey: 'k1' } });
});
afterEach(() => jest.useRealTimers());

test('after a share into a room that stayed silent, the next one finds a new room', async () => {
  const share = showSharer();
  const silent = findPage();
  const first = share('1');
  // No loaded message arrives in this time, so the share must settle as false; a new page then has
  // to replace the silent one.
  await wait(20_000);
  expect(await first).toBe(false);
  expect(findPage()).not.toBe(silent);

  const second = share('2');
  load();
  // The room counts as ready 500 ms after its loaded message: at 499 nothing may be sent, and one
  // more millisecond lets the coupon out.
  await wait(499);
  expect(injected).toEqual([]);
  await wait(1);
  expect(await second).toBe(true);
  expect(injected).toEqual([expect.stringMatching(/^window\.postMessage\(.*"barcode":"2"/)]);
});

test('a room that ends its process each time is given up', () => {
  showSharer();
  let crashes = 0;
  // The limit of 10 ends the loop if the room keeps coming back. Four crashes mean the first page
  // and three replacements.
  for (; findPage() && crashes < 10; crashes++) fireEvent(findPage()!, 'renderProcessGone');
  expect(crashes).toBe(4);
});
