import type { RefObject } from 'react';
import type { ChatPage } from './message';

/** A mounted page that shows the chat's coupons room. */
interface CouponsRoom {
  /** A new one for each page. What is said under an old number comes too late and counts for nothing. */
  number: number;
  page: RefObject<ChatPage | null>;
  /** Loaded only so that bets can be shared while no room is on screen. */
  isHidden: boolean;
}

export interface CouponsChatState {
  /** Mounted parts of the app that may share a bet. */
  consumerCount: number;
  /** The last one takes the coupons. When it closes, the one before takes over. */
  rooms: readonly (CouponsRoom & { isLoaded: boolean })[];
  /** How often a share has waited in vain. The hidden room is then opened anew for the next try. */
  missedCount: number;
}

export type CouponsChatEvent =
  | { type: 'consumer-came' | 'consumer-left' | 'share-missed' }
  | { type: 'room-opened'; room: CouponsRoom }
  | { type: 'room-loaded' | 'room-closed'; number: number };

export const NO_ROOMS: CouponsChatState = { consumerCount: 0, rooms: [], missedCount: 0 };

export function nextCouponsChat(
  state: CouponsChatState,
  event: CouponsChatEvent,
): CouponsChatState {
  const { consumerCount, rooms } = state;
  switch (event.type) {
    case 'consumer-came':
      return { ...state, consumerCount: consumerCount + 1 };
    case 'consumer-left':
      return { ...state, consumerCount: Math.max(consumerCount - 1, 0) };
    case 'share-missed':
      return { ...state, missedCount: state.missedCount + 1 };
    case 'room-opened':
      return { ...state, rooms: [...rooms, { ...event.room, isLoaded: false }] };
    case 'room-loaded':
      return {
        ...state,
        rooms: rooms.map((room) =>
          room.number === event.number ? { ...room, isLoaded: true } : room,
        ),
      };
    case 'room-closed':
      return { ...state, rooms: rooms.filter(({ number }) => number !== event.number) };
  }
}

/** The page that takes the coupons. */
export const couponsChatPageSelector = ({ rooms }: CouponsChatState) => rooms.at(-1)?.page;

/** That page has said that it is ready. */
export const couponsChatIsLoadedSelector = ({ rooms }: CouponsChatState) =>
  rooms.at(-1)?.isLoaded ?? false;

export const couponsChatHasConsumersSelector = ({ consumerCount }: CouponsChatState) =>
  consumerCount > 0;

export const couponsChatMissedCountSelector = ({ missedCount }: CouponsChatState) => missedCount;

/** A room that the customer sees takes the coupons: a hidden one must not be loaded beside it. */
export const couponsChatIsOnScreenSelector = ({ rooms }: CouponsChatState) =>
  rooms.some(({ isHidden }) => !isHidden);
