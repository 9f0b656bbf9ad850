import { useEffect, useState } from 'react';

/** The first value at once, each later one after it has stood still for the delay. */
export function useDebounce<T>(value: T, delayMs = 300): T {
  const [settled, setSettled] = useState(() => value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);

  return settled;
}
