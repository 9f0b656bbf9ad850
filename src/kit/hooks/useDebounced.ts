import { useEffect, useMemo } from 'react';
import { debounce, type Debounced } from '../debounce';
import { useLatest } from './useLatest';

/** Debounces the function of the latest render. Keeps its identity while the delay stays. */
export function useDebounced<Args extends unknown[]>(
  run: (...args: Args) => unknown,
  delayMs = 300,
): Debounced<Args> {
  'use no memo';
  const latest = useLatest(run);
  const debounced = useMemo(
    () => debounce((...args: Args) => latest.current(...args), delayMs),
    [latest, delayMs],
  );

  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
