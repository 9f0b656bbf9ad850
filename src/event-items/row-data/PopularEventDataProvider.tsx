import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { useEvent } from '@/offer/event';
import { popularEventSelector, usePopularEventsStore } from '@/offer/popular';
import { EventDataContext, useRowStore } from './eventDataStore';

/** Feeds a row from the popular list, store to store: a change draws only the widget it concerns. */
export function PopularEventDataProvider({ children }: { children: ReactNode }) {
  const selectEvent = popularEventSelector(useEvent().eventId);
  const { store, setEvent } = useRowStore(() => ({
    popularEvent: selectEvent(usePopularEventsStore.getState()),
  }));

  useFocusEffect(
    () =>
      usePopularEventsStore.subscribe(selectEvent, (popularEvent) => setEvent({ popularEvent }), {
        fireImmediately: true,
      }),
    [selectEvent, setEvent],
  );

  return <EventDataContext value={store}>{children}</EventDataContext>;
}
