import { useLanguage } from '@/app/i18n';
import { isEventOverSelector, useAppSelector } from '@/offer/store';
import type { EventID } from '@/vocabulary';
import { getEventMarketsMainInformationSelector } from '../lines/eventSelectors';

/** An event that the server does not know stays "loading": no answer ever says so. */
export type EventStatus = 'loading' | 'open' | 'closed';

/** What is known of an event whose details the screen asks for. */
export function useEventStatus(eventId: EventID) {
  const language = useLanguage();
  const main = useAppSelector((offer) =>
    getEventMarketsMainInformationSelector(offer, eventId, language),
  );
  const isOver = useAppSelector((offer) => isEventOverSelector(offer, eventId));

  // A broken link names no event.
  const isClosed = main ? main.isClose : isOver || !eventId;
  const status: EventStatus = isClosed ? 'closed' : main ? 'open' : 'loading';
  return { main, status };
}
