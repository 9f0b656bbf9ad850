import { createStore } from '@/kit/state';

type Count = 'consumerCount' | 'externalOwnerCount';

export interface CouponsChatState {
  /** The page that shows the coupons room has said that it is ready. */
  isLoaded: boolean;
  /** Mounted parts of the app that may share a bet. */
  consumerCount: number;
  /** Coupons rooms that are on screen. */
  externalOwnerCount: number;
  setIsLoaded(isLoaded: boolean): void;
  registerConsumer(): void;
  unregisterConsumer(): void;
  registerExternalOwner(): void;
  unregisterExternalOwner(): void;
}

export const createCouponsChatStore = () =>
  createStore<CouponsChatState>((set) => {
    const step = (count: Count, by: number) => () =>
      set((state) => ({ [count]: Math.max(state[count] + by, 0) }));
    return {
      isLoaded: false,
      consumerCount: 0,
      externalOwnerCount: 0,
      setIsLoaded: (isLoaded) => set({ isLoaded }),
      registerConsumer: step('consumerCount', 1),
      unregisterConsumer: step('consumerCount', -1),
      registerExternalOwner: step('externalOwnerCount', 1),
      unregisterExternalOwner: step('externalOwnerCount', -1),
    };
  });

export const couponsChatIsLoadedSelector = (state: CouponsChatState) => state.isLoaded;

/** Somebody may share, and no room is on screen to take the coupon. */
export const couponsChatShouldMountHiddenWrapperSelector = (state: CouponsChatState) =>
  state.consumerCount > 0 && state.externalOwnerCount === 0;
