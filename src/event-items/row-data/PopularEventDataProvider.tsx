import type { ReactNode } from 'react';
import { useFocusEffect } from '@/kit/focus';
import { useEvent } from '@/offer/event';
import { popularEventSelector, usePopularEventsStore } from '@/offer/popular';
import { EventDataContext, useRowStore } from './eventDataStore';

interface Props {
  /** For a row that nobody can see. It catches up as soon as this ends. */
  standsStill?: boolean;
  children: ReactNode;
}

/** Feeds a row from the popular list, store to store: a change draws only the widget it concerns. */
export function PopularEventDataProvider({ standsStill = false, children }: Props) {
  const selectEvent = popularEventSelector(useEvent().eventId);
  const { store, setEvent } = useRowStore(() => ({
    popularEvent: selectEvent(usePopularEventsStore.getState()),
  }));

  useFocusEffect(() => {
    if (standsStill) return undefined;
    return usePopularEventsStore.subscribe(
      selectEvent,
      (popularEvent) => setEvent({ popularEvent }),
      { fireImmediately: true },
    );
  }, [standsStill, selectEvent, setEvent]);

  return <EventDataContext value={store}>{children}</EventDataContext>;
}
