import { useDeferredValue, useEffect, useState } from 'react';
import { fedListStatusSelector } from '@/kit/fed-list';
import { usePopularEventsStore } from '@/offer/popular';

/** A popular feed that is slow or silent must not hold the rest of the first screen back. */
const PATIENCE_MS = 1500;

/** For what is costly to render: true once the first popular cards are on the screen, or are late. */
export function useAfterFirstPrices() {
  const isAwaited = usePopularEventsStore((state) => fedListStatusSelector(state) === 'loading');
  const [isLate, setLate] = useState(false);

  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  return useDeferredValue(isLate || !isAwaited);
}
