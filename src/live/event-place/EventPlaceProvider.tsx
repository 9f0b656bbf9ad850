import { deepEqual } from 'fast-equals';
import { type ReactNode, useMemo } from 'react';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import { createRequiredContext } from '@/kit/hooks';
import type { EventState } from '@/offer/registry';
import type { EventID } from '@/vocabulary';
import type { PlacedEvents } from './events';

interface Place {
  getState: () => { data: PlacedEvents };
  subscribe: (listener: () => void) => () => void;
}

/** What is left of an event that has gone, for as long as its card is still drawn. */
const NO_EVENT: EventState = {};

const [PlaceContext, usePlace] = createRequiredContext<Place>('EventPlaceProvider');
const [CardContext, useCard] = createRequiredContext<ReturnType<typeof viewOf>>('EventIdProvider');

/** Says from which list the cards below take their events. */
export function EventPlaceProvider({ context, children }: { context: Place; children: ReactNode }) {
  return <PlaceContext value={context}>{children}</PlaceContext>;
}

/** Says which event a card shows. */
export function EventIdProvider({ eventId, children }: { eventId: EventID; children: ReactNode }) {
  const place = usePlace();
  const card = useMemo(() => viewOf(place, eventId), [place, eventId]);
  return <CardContext value={card}>{children}</CardContext>;
}

export const useEventId = () => useCard().eventId;

/** Reads the card's event. The selector runs only when that event has changed. */
export function useCardEvent<T>(selector: (event: EventState) => T): T {
  return useStoreWithEqualityFn(useCard(), selector, deepEqual);
}

/** One event of a list, as a store of its own. */
function viewOf(place: Place, eventId: EventID) {
  const getState = () => place.getState().data.get(eventId) ?? NO_EVENT;
  return {
    eventId,
    getState,
    getInitialState: getState,
    subscribe: (listener: (now: EventState, before: EventState) => void) =>
      place.subscribe(() => listener(getState(), getState())),
  };
}
