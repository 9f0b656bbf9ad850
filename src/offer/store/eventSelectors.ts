import { type EventID, EVENT_STATUS, FILTER_TIME_IDS, type FilterTimeId } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';
import { comingEventIdsOf, competitionEventIdsOf, liveEventIdsOf } from './listings';
import type { OfferState } from './state';

// Most of those that give a list build a new one each time; `useAppSelector` compares its members.

/** @public */
export const aggregateEventItemsSelector = (state: OfferState) => state.events.items;

export const aggregateEventItemsIdSelector = (state: OfferState) => state.events.items.keys();

export const eventItemSelector = (state: OfferState, id: EventID) => state.events.items.get(id);

/** @public */
export function eventMarketsLengthSelector(state: OfferState, id: EventID): number {
  return eventItemSelector(state, id)?.event.markets.length ?? 0;
}

export function prematchEventsIdsSelector(
  state: OfferState,
  competitionId: string,
  filter: FilterTimeId = FILTER_TIME_IDS.ALL,
  now = new Date(),
): readonly EventID[] {
  return comingEventIdsOf(state.events, competitionId, filter, now);
}

export function prematchEventsIsLoadingSelector(
  state: OfferState,
  competitionId: string,
  filter?: FilterTimeId,
): boolean {
  return prematchEventsIdsSelector(state, competitionId, filter).length === 0;
}

/** The ids of a competition's outrights. */
export function outrightItemsSelector(state: OfferState, competitionId: string): EventID[] {
  return idsWhere(
    state,
    competitionEventIdsOf(state.events, competitionId),
    ({ event }) => event.fixture?.isOutright,
  );
}

/** The events of all lists, without those of which only the details were asked for. */
export function listedEventItemsSelector(state: OfferState): EventItem[] {
  const { events, liveEvents } = state.subscriptions;
  return Object.values({ ...events, ...liveEvents })
    .flatMap(({ eventIds }) => eventIds)
    .flatMap((id) => eventItemSelector(state, id) ?? []);
}

export function liveEventItemsSelector(state: OfferState): EventItem[] {
  return liveEventIdsOf(state.events)
    .flatMap((id) => eventItemSelector(state, id) ?? [])
    .filter(({ event }) => {
      const status = event.matchInfo?.eventStatus ?? EVENT_STATUS.LIVE;
      return (
        event.fixture?.isOutright ||
        status === EVENT_STATUS.LIVE ||
        status === EVENT_STATUS.NOTSTARTED
      );
    });
}

export function virtualSportEventIdsSelector(
  state: OfferState,
  subId: string | null | undefined,
): EventID[] {
  const ids = (subId && state.subscriptions.events[subId]?.eventIds) || [];
  return idsWhere(
    state,
    ids,
    ({ isOutright, event }) => event.fixture?.isVirtual && !isOutright && !event.fixture.isOutright,
  );
}

function idsWhere(state: OfferState, ids: readonly EventID[], test: (item: EventItem) => unknown) {
  return ids.filter((id) => {
    const item = eventItemSelector(state, id);
    return item && test(item);
  });
}
