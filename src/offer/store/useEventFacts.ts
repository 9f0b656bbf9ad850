import { useLanguage } from '@/app/i18n';
import type { EventID } from '@/vocabulary';
import { Event } from '../event/Event';
import { eventItemSelector } from './eventSelectors';
import { useAppSelector } from './store';

/** The event without its markets: competitors, players, times. A price does not render the caller again. */
export function useEventFacts(id: EventID): Event {
  const language = useLanguage();
  const fixture = useAppSelector((state) => eventItemSelector(state, id)?.event.fixture, Object.is);
  return Event.withoutMarkets(id, fixture, language);
}
