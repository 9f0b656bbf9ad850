import { useInsertionEffect, useRef } from 'react';

/** A ref that holds the value of the last render, for timers and listeners that outlive it. */
export function useLatest<T>(value: T): { readonly current: T } {
  const ref = useRef(value);
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
