import { useCallback } from 'react';
import { unifiedEventDataStartTimeSelector, useEventDataStore } from '@/event-items';
import { useSecondsUntil } from '@/kit/useSecondsUntil';

/** How long the page's event still takes bets. One without a start takes none. */
export function useSecondsToStart() {
  const startTime = useEventDataStore(unifiedEventDataStartTimeSelector);
  const findStart = useCallback(() => new Date(startTime ?? 0).getTime(), [startTime]);
  return useSecondsUntil(findStart);
}
