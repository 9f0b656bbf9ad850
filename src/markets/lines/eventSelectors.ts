import type { Language } from '@/app/i18n';
import { Event, isEventClosed } from '@/offer/event';
import type { EventsDataState } from '@/offer/events-data';
import { eventItemSelector, type OfferState } from '@/offer/store';
import { ESPORT_ID, type EventID } from '@/vocabulary';

export const eventDataSelector = (eventId: EventID) => (state: EventsDataState) =>
  state.eventsData.get(eventId) ?? null;

/** What an event screen needs for its frame; a price changes none of it. */
export function getEventMarketsMainInformationSelector(
  state: OfferState,
  eventId: EventID,
  language: Language,
) {
  const item = eventItemSelector(state, eventId);
  if (!item) return null;
  const event = new Event(item, language);
  return {
    // That one player's markets have all closed says nothing about his match.
    isClose: isEventClosed(item.playerId ? { ...item.event, markets: [] } : item.event),
    isOutright: event.isOutright ?? false,
    isVirtual: event.fixture?.isVirtual ?? false,
    sportId: event.sportId,
    competitionId: event.competitionId,
    competitionIcon: event.competitionIcon,
    eventName: event.name,
    matchKey: eventId,
    nodeId: event.sportNodeId,
    hasTracker: !eventId.includes(ESPORT_ID),
  };
}
