import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { useStore } from 'zustand';
import { createStore } from '@/kit/state';
import type { ChatPage } from './message';
import { type CouponsChatEvent, type CouponsChatState, nextCouponsChat, NO_ROOMS } from './rooms';

function createCouponsChat() {
  const store = createStore(() => NO_ROOMS);
  const tell = (event: CouponsChatEvent) =>
    store.setState((state) => nextCouponsChat(state, event));
  return { store, tell };
}

export type CouponsChat = ReturnType<typeof createCouponsChat>;

const CouponsChatContext = createContext<CouponsChat | undefined>(undefined);

/** Connects the components that share bets with the one web view that shows the coupons room. */
export function CouponsChatProvider({ children }: { children: ReactNode }) {
  const [chat] = useState(createCouponsChat);
  return <CouponsChatContext value={chat}>{children}</CouponsChatContext>;
}

export function useCouponsChat(hookName: string) {
  const chat = use(CouponsChatContext);
  if (!chat) throw new Error(`${hookName} must be used within a CouponsChatProvider`);
  return chat;
}

export function useCouponsChatStore<T>(selector: (state: CouponsChatState) => T) {
  return useStore(useCouponsChat('useCouponsChatStore').store, selector);
}

/** Asks for the coupons room to be kept loaded while the caller is mounted and active. */
export function useCouponsChatConsumer(isActive = true) {
  const { tell } = useCouponsChat('useCouponsChatConsumer');

  useEffect(() => {
    if (!isActive) return undefined;
    tell({ type: 'consumer-came' });
    return () => tell({ type: 'consumer-left' });
  }, [isActive, tell]);
}

let lastNumber = 0;

/**
 * Lets the page of the calling component take the coupons for as long as it is mounted. The
 * function that comes back says that the page is ready.
 */
export function useCouponsRoom(page: RefObject<ChatPage | null>, isHidden = false) {
  const { tell } = useCouponsChat('useCouponsRoom');
  const [number] = useState(() => ++lastNumber);

  // In a layout effect, because a quick page can speak before the first paint.
  useLayoutEffect(() => {
    tell({ type: 'room-opened', room: { number, page, isHidden } });
    return () => tell({ type: 'room-closed', number });
  }, [tell, number, page, isHidden]);

  return () => tell({ type: 'room-loaded', number });
}
