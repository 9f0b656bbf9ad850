import { deepEqual } from 'fast-equals';
import { createContext, createRef, type ReactNode, use, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import type { ChatPage } from './message';
import { type CouponsChatState, createCouponsChatStore } from './store';

const createCouponsChat = () => ({ store: createCouponsChatStore(), page: createRef<ChatPage>() });

export type CouponsChat = ReturnType<typeof createCouponsChat>;

const CouponsChatContext = createContext<CouponsChat | undefined>(undefined);

/** Where those who share bets meet the one web view that shows the coupons room. */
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

export function useCouponsChatStoreWithEq<T>(selector: (state: CouponsChatState) => T) {
  const { store } = useCouponsChat('useCouponsChatStoreWithEq');
  return useStoreWithEqualityFn(store, selector, deepEqual);
}

/** Holds the web view that now shows the coupons room, on screen or hidden. */
export function useCouponsChatRef() {
  return useCouponsChat('useCouponsChatRef').page;
}

/** Asks for the coupons room to be kept loaded while the caller is mounted and active. */
export function useCouponsChatConsumer(isActive = true) {
  const register = useCouponsChatStore((state) => state.registerConsumer);
  const unregister = useCouponsChatStore((state) => state.unregisterConsumer);

  useEffect(() => {
    if (!isActive) return undefined;
    register();
    return unregister;
  }, [isActive, register, unregister]);
}
