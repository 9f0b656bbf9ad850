import type { ReactNode } from 'react';
import { useLanguage } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { useEvent } from '@/offer/event';
import { popularEventSelector, usePopularEventsStore } from '@/offer/popular';
import { EventDataContext, useRowStore } from './eventDataStore';

interface Props {
  /** For a row that nobody can see. It catches up as soon as this ends. */
  standsStill?: boolean;
  children: ReactNode;
}

/** Feeds a row from the popular list, store to store: a change renders only the widget it concerns. */
export function PopularEventDataProvider({ standsStill = false, children }: Props) {
  const language = useLanguage();
  const selectEvent = popularEventSelector(useEvent().eventId);
  const { store, setEvent } = useRowStore(() => ({
    language,
    popularEvent: selectEvent(usePopularEventsStore.getState()),
  }));

  useFocusEffect(() => {
    if (standsStill) return undefined;
    return usePopularEventsStore.subscribe(
      selectEvent,
      (popularEvent) => setEvent({ language, popularEvent }),
      { fireImmediately: true },
    );
  }, [standsStill, selectEvent, setEvent, language]);

  return <EventDataContext value={store}>{children}</EventDataContext>;
}
