/*
 * Replays short lists of events through the reducer `nextCouponsChat`, starting from `NO_ROOMS`,
 * and reads the outcome with the selectors. No store and no React take part, so a test depends
 * only on the order of its events. Rooms are told apart by number, their pages by identity.
 */
import {
  type CouponsChatEvent,
  couponsChatHasConsumersSelector as hasConsumers,
  couponsChatIsLoadedSelector as isLoaded,
  couponsChatIsOnScreenSelector as isOnScreen,
  couponsChatPageSelector as pageOf,
  nextCouponsChat,
  NO_ROOMS,
} from './rooms';

/**
 * Indexed by room number, so room 1 holds `PAGES[1]`. `toBe` compares references, so these
 * look-alike refs still count as different pages.
 */
const PAGES = [{ current: null }, { current: null }, { current: null }];
const came: CouponsChatEvent = { type: 'consumer-came' };
const left: CouponsChatEvent = { type: 'consumer-left' };
const loaded = (number: number): CouponsChatEvent => ({ type: 'room-loaded', number });
const closed = (number: number): CouponsChatEvent => ({ type: 'room-closed', number });
const opened = (number: number, isHidden = false): CouponsChatEvent => ({
  type: 'room-opened',
  room: { number, page: PAGES[number]!, isHidden },
});

const play = (...events: CouponsChatEvent[]) => events.reduce(nextCouponsChat, NO_ROOMS);

test('sharers are counted, and never fewer than none', () => {
  expect(hasConsumers(play(came, came, left))).toBe(true);
  expect(hasConsumers(play(came, left, left))).toBe(false);
  // The early leave stops at 0 instead of reaching -1, so the one arrival after it gives 1.
  expect(hasConsumers(play(left, came))).toBe(true);
});

test('a hidden room is not on screen', () => {
  expect(isOnScreen(play(opened(1, true)))).toBe(false);
  expect(isOnScreen(play(opened(1, true), opened(2)))).toBe(true);
  expect(isOnScreen(play(opened(2), closed(2)))).toBe(false);
});

test('a room on screen takes over from the hidden one, and is ready only once it says so itself', () => {
  const handedOver = play(came, opened(1, true), loaded(1), opened(2), closed(1));
  expect(pageOf(handedOver)).toBe(PAGES[2]);
  expect(isLoaded(handedOver)).toBe(false);

  // Room 1 is no longer in the list, so its late report matches no number and room 2 stays
  // unloaded.
  const late = nextCouponsChat(handedOver, loaded(1));
  expect(isLoaded(late)).toBe(false);
  expect(isLoaded(nextCouponsChat(late, loaded(2)))).toBe(true);
});

test('when the room on top closes, the one under it goes on', () => {
  const both = play(opened(1), loaded(1), opened(2));
  expect(isLoaded(both)).toBe(false);
  const one = nextCouponsChat(both, closed(2));
  expect([pageOf(one), isLoaded(one)]).toEqual([PAGES[1], true]);
  expect(pageOf(nextCouponsChat(one, closed(1)))).toBeUndefined();
});
