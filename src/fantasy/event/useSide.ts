import { useUnifiedRouter } from '@/app/router';
import { FANTASY_ROUTES } from '@/app/routes';
import {
  eventDataCompetitorAwaySelector,
  eventDataCompetitorHomeSelector,
  eventDataExtraInfoAwaySelector,
  eventDataExtraInfoHomeSelector,
  useEventDataStoreWithEq,
} from '@/event-items';

const SELECTORS = {
  home: { competitor: eventDataCompetitorHomeSelector, source: eventDataExtraInfoHomeSelector },
  away: { competitor: eventDataCompetitorAwaySelector, source: eventDataExtraInfoAwaySelector },
};

export type Side = keyof typeof SELECTORS;

/** One side of the page's match-up, and the real fixture that it is taken from. */
export function useSide(side: Side) {
  const router = useUnifiedRouter();
  const competitor = useEventDataStoreWithEq(SELECTORS[side].competitor);
  const source = useEventDataStoreWithEq(SELECTORS[side].source);
  // With less, the route would open an event screen without an event.
  const canOpen = source.eventId && source.categoryNodeId && source.competitionNodeId;

  return {
    competitorId: competitor?.id,
    name: competitor?.name ?? '',
    realEventName: source.eventName ?? '',
    openRealEvent: canOpen
      ? () =>
          router(
            FANTASY_ROUTES.PREMATCH_EVENT.navigate({
              ...source,
              sportNodeId: source.sportNodeId ?? '',
            }),
          )
      : undefined,
  };
}
