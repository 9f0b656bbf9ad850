/*
 * Hands a store down through context and reads it with selectors, looking it up in each render
 * from the provider above.
 */
import { deepEqual } from 'fast-equals';
import { type StoreApi, useStore } from 'zustand';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import { createRequiredContext } from '../hooks';

/** The context and hooks of a store that belongs to one part of the screen. */
export function createStoreContext<S>(providerName: string) {
  const [Context, useStoreContextHook] = createRequiredContext<StoreApi<S>>(providerName);

  // Compares results by identity, so a selector that builds a new list or record belongs in the
  // hook below.
  function useStoreHook<T>(selector: (state: S) => T): T {
    return useStore(useStoreContextHook(), selector);
  }

  function useStoreWithEqHook<T>(
    selector: (state: S) => T,
    isEqual: (a: T, b: T) => boolean = deepEqual,
  ): T {
    return useStoreWithEqualityFn(useStoreContextHook(), selector, isEqual);
  }

  return { Context, useStoreContextHook, useStoreHook, useStoreWithEqHook };
}
