/*
 * Reads events out of the offer state without changing it. Lists by competition and the live list
 * start from the ids that `listings` keeps ready, while lists by subscription start from the ids
 * that the subscription names. Either way an id whose event is not in the store drops out of the
 * result.
 */
import { groupBy } from '@/kit/data';
import { type EventID, EVENT_STATUS, type FilterTimeId } from '@/vocabulary';
import type { EventItem } from '../records/eventItem';
import { comingEventIdsOf, competitionEventIdsOf, liveEventIdsOf } from './listings';
import type { OfferState } from './state';

// Most of those that give a list build a new one each time; `useAppSelector` compares its members.

/** @public */
export const aggregateEventItemsSelector = (state: OfferState) => state.events.items;

export const aggregateEventItemsIdSelector = (state: OfferState) => state.events.items.keys();

export const eventItemSelector = (state: OfferState, id: EventID) => state.events.items.get(id);

/** An event can come back, as after an interruption. */
export const isEventOverSelector = ({ events }: OfferState, id: EventID) =>
  events.over.has(id) && !events.items.has(id);

/** @public */
export function eventMarketsLengthSelector(state: OfferState, id: EventID): number {
  return eventItemSelector(state, id)?.event.markets.length ?? 0;
}

/**
 * Asked again within the same second, with `events.listing` unchanged, this gives the very same
 * array.
 */
export function prematchEventsIdsSelector(
  state: OfferState,
  competitionId: string,
  filter: FilterTimeId,
  now: Date,
): readonly EventID[] {
  return comingEventIdsOf(state.events, competitionId, filter, now);
}

/** @public */
export function preMatchEventItemsSelector(
  state: OfferState,
  competitionId: string,
  filter: FilterTimeId,
  now: Date,
): EventItem[] {
  return itemsOf(state, prematchEventsIdsSelector(state, competitionId, filter, now));
}

/** @public */
export function prematchEventsIsLoadingSelector(
  state: OfferState,
  competitionId: string,
  filter: FilterTimeId,
  now: Date,
): boolean {
  return prematchEventsIdsSelector(state, competitionId, filter, now).length === 0;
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
  const ids = Object.values({ ...events, ...liveEvents }).flatMap(({ eventIds }) => eventIds);
  return itemsOf(state, ids);
}

export function liveEventItemsSelector(state: OfferState): EventItem[] {
  // The live ids follow only the fixture, so an event whose status has moved to ended is still
  // among them and is dropped here.
  return itemsOf(state, liveEventIdsOf(state.events)).filter(({ event }) => {
    // Without a status the event counts as live, so it shows before its match info comes. An
    // outright stays whatever its status.
    const status = event.matchInfo?.eventStatus ?? EVENT_STATUS.LIVE;
    return (
      event.fixture?.isOutright ||
      status === EVENT_STATUS.LIVE ||
      status === EVENT_STATUS.NOTSTARTED
    );
  });
}

/** The live events by sport node and competition. One without a place in the tree is left out. @public */
export function liveEventItemsHierarchySelector(state: OfferState) {
  const placed = liveEventItemsSelector(state).filter(
    (item) => sportNodeIdOf(item) && competitionIdOf(item),
  );
  const sports = groupBy(placed, sportNodeIdOf);
  return new Map([...sports].map(([sport, items]) => [sport, groupBy(items, competitionIdOf)]));
}

/**
 * Taken from the path, which need not agree with `fixture.sportNodeId`, the one that
 * `removeEventItemsByNodeId` goes by.
 */
const sportNodeIdOf = ({ event }: EventItem) => event.fixture?.path?.sportNodeId;
const competitionIdOf = ({ event }: EventItem) => event.fixture?.path?.competitionId;

export function virtualSportEventIdsSelector(
  state: OfferState,
  subId: string | null | undefined,
): EventID[] {
  const ids = (subId && state.subscriptions.events[subId]?.eventIds) || [];
  // The ids keep the subscription's order and the clock is not asked, so a virtual event stays
  // after its start, unlike in a prematch list.
  return idsWhere(
    state,
    ids,
    ({ isOutright, event }) => event.fixture?.isVirtual && !isOutright && !event.fixture.isOutright,
  );
}

/**
 * The empty array makes `flatMap` skip an id that has no item, so the result can be shorter than
 * `ids`.
 */
const itemsOf = (state: OfferState, ids: readonly EventID[]) =>
  ids.flatMap((id) => eventItemSelector(state, id) ?? []);

function idsWhere(state: OfferState, ids: readonly EventID[], test: (item: EventItem) => unknown) {
  return ids.filter((id) => {
    const item = eventItemSelector(state, id);
    return item && test(item);
  });
}
