import { runInNewContext } from 'node:vm';
import { useToastStore } from '@/kit/toasts';
import { mount } from '@/testing/mount';
import type { SharedBetData } from './coupon';
import { type CouponsChat, CouponsChatProvider, useCouponsChat } from './CouponsChatProvider';
import { couponsChatShouldMountHiddenWrapperSelector as needsHiddenRoom } from './store';
import { useShareBetOnChat } from './useShareBetOnChat';

const TITLE = `Iskra'); alert("Grom`;

const coupon = (barcode: string): SharedBetData => ({
  fantasy: false,
  status: 4,
  totalFactor: '2.10',
  orderDate: '',
  barcode,
  potentialWin: null,
  currency: 'PLN',
  betType: 'SINGLE',
  positions: [
    {
      positionId: 1,
      status: 1,
      factorValue: '2.10',
      eventId: '1',
      eventDate: '',
      eventTitle: TITLE,
      outcomeId: '',
      outcomeGroupTitle: '',
      outcomeTitle: '',
      blockTitle: TITLE,
      additionalValue: '',
      sportTypeTitle: '',
      sportTypeId: '1',
      iconUrl: '',
    },
  ],
});

async function openSharer() {
  const drawn = jest.fn<void, [CouponsChat & ReturnType<typeof useShareBetOnChat>]>();
  function Sharer() {
    drawn({ ...useCouponsChat('Sharer'), ...useShareBetOnChat() });
    return null;
  }
  const { unmount } = await mount(
    <CouponsChatProvider>
      <Sharer />
    </CouponsChatProvider>,
  );
  const { share, store, page } = drawn.mock.lastCall![0];
  const postMessage = jest.fn();
  page.current = {
    injectJavaScript: (script) => runInNewContext(script, { window: { postMessage } }),
  };
  return { share, room: store.getState, page, postMessage, unmount };
}

const toasts = () => useToastStore.getState().toasts.map(({ type }) => type);

beforeEach(() => useToastStore.setState({ toasts: [] }));

test('coupons wait for the room and then go in one message', async () => {
  const { share, room, postMessage } = await openSharer();
  const results = Promise.all([share(coupon('1')), share(coupon('2'))]);
  expect(postMessage).not.toHaveBeenCalled();
  room().setIsLoaded(true);
  expect(await results).toEqual([true, true]);
  expect(postMessage.mock.calls).toEqual([
    [{ type: 'betRepeat', body: { action: 'sendToChat', data: [coupon('1'), coupon('2')] } }, '*'],
  ]);
  expect(toasts()).toEqual(['success']);
});

test('a faulty coupon, a failing page and a missing page each give false', async () => {
  const { share, room, page, postMessage } = await openSharer();
  expect(await share({ ...coupon('1'), positions: [] })).toBe(false);
  expect(toasts()).toEqual(['error']);
  room().setIsLoaded(true);
  postMessage.mockImplementation(() => {
    throw new Error('The page is gone');
  });
  expect(await share(coupon('1'))).toBe(false);
  page.current = null;
  expect(await share(coupon('1'))).toBe(false);
  expect(toasts()).not.toContain('success');
});

test('a room that never loads ends in an error, and gets nothing later', async () => {
  const { share, room, postMessage } = await openSharer();
  jest.useFakeTimers();
  const result = share(coupon('1'));
  jest.advanceTimersByTime(8000);
  jest.useRealTimers();
  expect(await result).toBe(false);
  expect(toasts()).toEqual(['error']);
  room().setIsLoaded(true);
  expect(postMessage).not.toHaveBeenCalled();
});

test('a sharer needs the hidden room unless one is on screen, and gives up when it goes', async () => {
  const { share, room, unmount } = await openSharer();
  expect(needsHiddenRoom(room())).toBe(true);
  room().registerExternalOwner();
  expect(needsHiddenRoom(room())).toBe(false);
  room().unregisterExternalOwner();
  room().unregisterExternalOwner();
  expect(needsHiddenRoom(room())).toBe(true);

  const result = share(coupon('1'));
  await unmount();
  expect(await result).toBe(false);
  expect(needsHiddenRoom(room())).toBe(false);
  expect(toasts()).toEqual([]);
});
