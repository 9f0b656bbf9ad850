import type { IdMap } from '@/kit/id-map';
import type { EventID } from '@/vocabulary';
import { applyEventDelta } from '../event/applyEventDelta';
import type { EventDelta } from '../records/eventDelta';
import type { EventItem, EventRecord } from '../records/eventItem';
import { keepEvent } from '../records/keepUnchanged';
import { liveEventIdsOf, movesBetweenLists } from './listings';
import type { OfferAction, OfferState } from './state';

export function pushEventItem(item: EventItem): OfferAction {
  return (state) => {
    const stored = state.events.items.get(item.id);
    const next = toStoredItem(stored, item);
    const isRelisted = !stored || movesBetweenLists(stored.event, next.event);
    return withItems(state, state.events.items.set(item.id, next), isRelisted);
  };
}

/** The events of a list: they come first, in the list's order. */
export function pushEventItems(
  list: readonly EventItem[],
  areDetailsAsked?: (id: EventID) => boolean,
): OfferAction {
  return (state) => {
    const items = list.reduceRight((map, item) => {
      const stored = map.get(item.id);
      // A list brings only a few markets, so an event's whole details are kept. Details that nobody
      // asks for any more are not, since their prices are old.
      const isKept = stored?.isWhole && areDetailsAsked?.(item.id);
      return map.setFirst(item.id, isKept ? stored : toStoredItem(stored, item));
    }, state.events.items);
    return withItems(state, items, true);
  };
}

/** The events of a live list: live events of the same sports that it does not name are over. */
export function replaceLiveEventItems(list: readonly EventItem[]): OfferAction {
  return (state) => {
    const { items } = state.events;
    const sportOf = (item?: EventItem) => item?.event.fixture?.path?.sportNodeId;
    const sports = new Set(list.map(sportOf).filter(Boolean));
    const listed = new Set(list.map(({ id }) => id));
    const over = liveEventIdsOf(state.events).filter(
      (id) => !listed.has(id) && sports.has(sportOf(items.get(id))),
    );
    return list.reduce((next, item) => pushEventItem(item)(next), removeEventItems(over)(state));
  };
}

export function updateEventItem(delta: EventDelta): OfferAction {
  return (state) => {
    let isRelisted = false;
    const items = state.events.items.update(delta.id, (item) => {
      // A late delta of a withdrawn question could bring other players' markets.
      if (item.playerId) return item;
      const event = applyEventDelta(item.event, delta);
      isRelisted = movesBetweenLists(item.event, event);
      return itemOf(item, event);
    });
    return withItems(state, items, isRelisted);
  };
}

export function removeEventItems(ids: readonly EventID[]): OfferAction {
  return (state) => withItems(state, state.events.items.deleteAll(ids), true);
}

export const removeEventItem = (id: EventID) => removeEventItems([id]);

/** The server says that the event is over. The screens that show it are told, and not left waiting. */
export function endEvent(id: EventID): OfferAction {
  return (state) => {
    if (!state.subscriptions.counts.has(id)) return removeEventItem(id)(state);
    const { events, ...others } = removeEventItem(id)(state);
    return { ...others, events: { ...events, over: new Set(events.over).add(id) } };
  };
}

/** @public */
export const removeEventItemsByNodeId =
  (sportNodeId: string): OfferAction =>
  (state) => {
    const ofSport = state.events.items
      .values()
      .filter(({ event }) => event.fixture?.sportNodeId === sportNodeId);
    return removeEventItems(ofSport.map(({ id }) => id))(state);
  };

function toStoredItem(stored: EventItem | undefined, received: EventItem): EventItem {
  const event = stored ? keepEvent(stored.event, received.event) : received.event;
  const isSame =
    event === stored?.event &&
    received.isWhole === stored.isWhole &&
    received.playerId === stored.playerId;
  return isSame ? stored : itemOf(received, event);
}

function itemOf({ id, isWhole, playerId }: EventItem, event: EventRecord): EventItem {
  const item: EventItem = { id, event };
  if (event.fixture?.isOutright) item.isOutright = true;
  if (isWhole) item.isWhole = true;
  if (playerId) item.playerId = playerId;
  return item;
}

function withItems(state: OfferState, items: IdMap<EventItem>, isRelisted: boolean): OfferState {
  if (items === state.events.items) return state;
  const { bettable, events, subscriptions } = state;
  const listing = isRelisted ? {} : events.listing;
  return { bettable, events: { items, listing, over: events.over }, subscriptions };
}
