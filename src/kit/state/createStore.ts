import { deepEqual } from 'fast-equals';
import { create, type Mutate, type StoreApi, type UseBoundStore } from 'zustand';
import { subscribeWithSelector } from 'zustand/middleware';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import { notify } from './inOneNotice';

/** A hook that takes a selector, with `getState`, `setState` and `subscribe` for code outside. */
export type StoreHook<S> = UseBoundStore<
  Mutate<StoreApi<S>, [['zustand/subscribeWithSelector', never]]>
>;

export type StoreInitializer<S> = (set: StoreApi<S>['setState'], get: () => S) => S;

export function createStore<S>(initialize: StoreInitializer<S>): StoreHook<S> {
  return create<S>()(subscribeWithSelector<S>(initialize));
}

/** The twin of a store's hook for selectors that build a new list or record on each call. */
export function createWithEqFunction<S>(store: StoreApi<S>) {
  const subscribe: StoreApi<S>['subscribe'] = (listener) => {
    const tell = () => listener(store.getState(), store.getState());
    return store.subscribe(() => notify(tell));
  };
  const paced = { ...store, subscribe };

  return function useStoreWithEq<T>(
    selector: (state: S) => T,
    isEqual: (a: T, b: T) => boolean = deepEqual,
  ): T {
    return useStoreWithEqualityFn(paced, selector, isEqual);
  };
}
