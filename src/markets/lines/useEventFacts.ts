import { useLanguage } from '@/app/i18n';
import { Event } from '@/offer/event';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import type { EventID } from '@/vocabulary';

/** The event without its markets: competitors, players, times. A price does not redraw the caller. */
export function useEventFacts(id: EventID): Event {
  const language = useLanguage();
  const fixture = useAppSelector((state) => eventItemSelector(state, id)?.event.fixture, Object.is);
  return new Event({ id, event: { id, fixture, markets: [] } }, language);
}
