/*
 * Cuts the popular ids into two parts at one shared length, so they neither overlap nor skip an
 * id.
 */
import { fedListStatusSelector } from '@/kit/fed-list';
import { POPULAR_LIST_LENGTHS, usePopularEventsStore } from '@/offer/popular';

export function useUpperEventIds() {
  return useShownIds().slice(0, POPULAR_LIST_LENGTHS.UPPER);
}

export function useLowerEventIds() {
  return useShownIds().slice(POPULAR_LIST_LENGTHS.UPPER);
}

function useShownIds() {
  // Gives undefined rather than a new array, which would differ on every run.
  const ids = usePopularEventsStore((state) =>
    fedListStatusSelector(state) === 'ready' ? state.ids : undefined,
  );
  return ids ?? [];
}
