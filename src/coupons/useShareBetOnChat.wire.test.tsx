/*
 * Runs the real hook inside a real `CouponsChatProvider`; only the page's `send` is a mock.
 * `openSharer` mounts one component that is both sharer and room, and hands out `load`, with which
 * a test decides when the room is ready. Outcomes are read from the promise of `share`, the calls
 * of `send` and the toasts, whose store outlives a test and is therefore emptied before each one.
 */
import { useFeaturesStore } from '@/app/flags';
import { useToastStore } from '@/kit/toasts';
import { mount } from '@/testing/mount';
import { CouponsChatProvider, useCouponsRoom } from './CouponsChatProvider';
import type { ChatPage } from './message';
import { coupon } from './testing/coupon';
import { useShareBetOnChat } from './useShareBetOnChat';

/** A sharer beside a room, whose page is given. */
async function openSharer() {
  const send = jest.fn();
  const page: { current: ChatPage | null } = { current: { send } };
  const rendered = jest.fn<void, [ReturnType<typeof useShareBetOnChat> & { load: () => void }]>();
  function Sharer() {
    // Passes the hooks' results to a mock, which lets the tests use them outside the component.
    rendered({ ...useShareBetOnChat(), load: useCouponsRoom(page) });
    return null;
  }
  const { unmount } = await mount(
    <CouponsChatProvider>
      <Sharer />
    </CouponsChatProvider>,
  );
  return { ...rendered.mock.lastCall![0], page, send, unmount };
}

const toasts = () => useToastStore.getState().toasts.map(({ type }) => type);

beforeEach(() => useToastStore.setState({ toasts: [] }));

test('coupons wait for the room and then go in one message', async () => {
  const { share, load, send } = await openSharer();
  // `share` runs without a pause up to its place in the queue, so both coupons are waiting before
  // `load` is called.
  const results = Promise.all([share(coupon('1')), share(coupon('2'))]);
  expect(send).not.toHaveBeenCalled();
  load();
  expect(await results).toEqual([true, true]);
  expect(send.mock.calls).toEqual([
    [{ type: 'betRepeat', body: { action: 'sendToChat', data: [coupon('1'), coupon('2')] } }],
  ]);
  expect(toasts()).toEqual(['success']);
});

test('without a chat the customer learns at once that a coupon cannot go there', async () => {
  useFeaturesStore.setState({ features: { liveChatLicense: '1' } });
  const { share } = await openSharer();
  // No `load` is needed: `share` gives up before it would queue the coupon.
  expect(await share(coupon('1'))).toBe(false);
  expect(toasts()).toEqual(['error']);
  useFeaturesStore.setState({ features: {} });
});

test('a faulty coupon, a failing page and a missing page each give false', async () => {
  const { share, load, page, send } = await openSharer();
  expect(await share({ ...coupon('1'), positions: [] })).toBe(false);
  expect(toasts()).toEqual(['error']);
  load();
  send.mockImplementation(() => {
    throw new Error('The page is gone');
  });
  expect(await share(coupon('1'))).toBe(false);
  // The room still counts as loaded, so `share` goes on to `post`, which finds the ref empty.
  page.current = null;
  expect(await share(coupon('1'))).toBe(false);
  expect(toasts()).not.toContain('success');
});

test('a room that never loads ends in an error, and gets nothing later', async () => {
  const { share, load, send } = await openSharer();
  // Faked before `share` sets its deadline, so that the clock can be moved by hand. The 20,000
  // below has to keep up with `ROOM_DEADLINE_MS`.
  jest.useFakeTimers();
  const result = share(coupon('1'));
  jest.advanceTimersByTime(20_000);
  jest.useRealTimers();
  expect(await result).toBe(false);
  expect(toasts()).toEqual(['error']);
  // The deadline has emptied the queue, so a late load finds nothing to post.
  load();
  expect(send).not.toHaveBeenCalled();
});

test('a sharer that goes gives up without a word', async () => {
  const { share, unmount } = await openSharer();
  const result = share(coupon('1'));
  await unmount();
  expect(await result).toBe(false);
  expect(toasts()).toEqual([]);
});
