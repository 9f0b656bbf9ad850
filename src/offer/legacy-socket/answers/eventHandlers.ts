import { z } from 'zod';
import { useActiveMarketStore } from '../../active-market/activeMarketStore';
import { useEventsDataStore } from '../../events-data/eventsDataStore';
import { OddsSource } from '../../ids';
import { WireEvent } from '../../records/eventItem';
import { useSearchResultsStore } from '../../search/searchResultsStore';
import { setFeedStatuses } from '../../store/bettable';
import { coverEvents } from '../../store/coverEvents';
import { pushEventItem, pushEventItems, replaceLiveEventItems } from '../../store/eventActions';
import { dispatch, store } from '../../store/store';
import { isEventCoveredSelector } from '../../store/subscriptions';
import {
  askEventListAgain,
  getOpenEventList,
  useVirtualSportsSubIdStore,
} from '../questions/eventLists';
import { handler } from './handler';

const FeedReport = z.object({
  payload: z.object({ feedStatuses: z.array(z.object({ source: OddsSource, isOk: z.boolean() })) }),
});
const EventList = z.object({
  subId: z.string(),
  items: z.array(z.object({ event: WireEvent.nullish() })),
});
const OneEvent = z.object({ payload: WireEvent.nullish() });

export const bettable = handler(FeedReport, ({ payload }) => dispatch(setFeedStatuses(payload)));

export const rEvents = handler(EventList, (message) => {
  // An answer may cross its withdrawal on the wire; nothing would keep its prices up to date.
  const question = getOpenEventList(message.subId);
  if (!question) return;

  const items = message.items.flatMap(({ event }) => (event ? { id: event.id, event } : []));
  const ids = [...new Set(items.map(({ id }) => id))];
  if (question.live) coverEvents('liveEvents', message.subId, ids, replaceLiveEventItems(items));
  else coverEvents('events', message.subId, ids, pushEventItems(items));
  useEventsDataStore.getState().setEventsData(items);
  useActiveMarketStore.getState().setActiveMarkets(items);
});

/** Events have joined or left a list: the server wants the question again. */
export const eventViewChange = handler(
  z.object({ subId: z.string() }),
  ({ subId }, { webSocket }) => {
    useVirtualSportsSubIdStore.getState().setVirtualSportsSubId(subId);
    askEventListAgain(webSocket, subId);
  },
);

export const eventDetails = handler(OneEvent, ({ payload }) => {
  if (!payload || !isEventCoveredSelector(store.getState(), payload.id)) return;
  dispatch(pushEventItem({ id: payload.id, event: payload }));
  useEventsDataStore.getState().pushEventData(payload);
});

/** One of the events that a search has found. */
export const event = handler(OneEvent, ({ payload }) => {
  if (payload) useSearchResultsStore.getState().pushEvent({ id: payload.id, event: payload });
});
