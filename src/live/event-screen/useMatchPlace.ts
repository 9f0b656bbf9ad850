import { useLanguage } from '@/app/i18n';
import { Event } from '@/offer/event';
import { useEventResultsStore } from '@/offer/results';
import type { EventID } from '@/vocabulary';

/**
 * Where a match stands in the offer, as its score knows it. One that was chosen by its score has
 * that before its prices come, so the scores need not leave the screen meanwhile.
 */
export function useMatchPlace(eventId: EventID) {
  const language = useLanguage();
  const fixture = useEventResultsStore(({ fixtures }) => fixtures.get(eventId));
  if (!fixture) return null;

  const event = Event.withoutMarkets(eventId, fixture, language);
  return {
    nodeId: event.sportNodeId,
    sportId: event.sportId,
    competitionId: event.competitionId,
    competitionIcon: event.competitionIcon,
    isOutright: event.isOutright ?? false,
  };
}
