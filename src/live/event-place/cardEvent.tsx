import { deepEqual } from 'fast-equals';
import { type ReactNode, useMemo } from 'react';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import { createRequiredContext } from '@/kit/hooks';
import type { EventState } from '@/offer/live-list';
import type { EventID } from '@/vocabulary';
import { useLiveListStore } from '../list/liveListStore';

/** What is left of an event that has gone, for as long as its card still renders. */
const NO_EVENT: EventState = {};

const [CardContext, useCard] = createRequiredContext<ReturnType<typeof viewOf>>('EventIdProvider');

/** Says which event a card shows. */
export function EventIdProvider({ eventId, children }: { eventId: EventID; children: ReactNode }) {
  const card = useMemo(() => viewOf(eventId), [eventId]);
  return <CardContext value={card}>{children}</CardContext>;
}

export const useEventId = () => useCard().eventId;

/** Reads the card's event. The selector runs only when that event has changed. */
export function useCardEvent<T>(selector: (event: EventState) => T): T {
  return useStoreWithEqualityFn(useCard(), selector, deepEqual);
}

/** One event of the list, as a store of its own. */
function viewOf(eventId: EventID) {
  const getState = () => useLiveListStore.getState().data.get(eventId) ?? NO_EVENT;
  return {
    eventId,
    getState,
    getInitialState: getState,
    subscribe: (listener: (now: EventState, before: EventState) => void) =>
      useLiveListStore.subscribe(() => listener(getState(), getState())),
  };
}
