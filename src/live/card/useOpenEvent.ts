/*
 * Gives a card a callback that opens the live screen for the event its provider names, passing
 * that event's name and id.
 */
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { useCardEvent, useEventId } from '../event-place/cardEvent';
import { eventPlaceEventNameSelector } from '../event-place/selectors';

export function useOpenEvent() {
  const router = useUnifiedRouter();
  const eventId = useEventId();
  const eventName = useCardEvent(eventPlaceEventNameSelector);
  return () => router(DASHBOARD_ROUTES.LIVE.navigate(eventName, eventId));
}
