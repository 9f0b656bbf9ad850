import { z } from 'zod';
import { isRecord } from '@/kit/data';
import { OddsSource } from '@/vocabulary';
import { useActiveMarketStore } from '../../active-market/activeMarketStore';
import { useEventsDataStore } from '../../events-data/eventsDataStore';
import { createEventCheck } from '../../records/eventItem';
import { createCheck } from '../../records/messageCheck';
import { useSearchResultsStore } from '../../search/searchResultsStore';
import { setFeedStatuses } from '../../store/bettable';
import { coverEvents } from '../../store/coverEvents';
import {
  pushEventItem,
  pushEventItems,
  removeEventItems,
  replaceLiveEventItems,
} from '../../store/eventActions';
import { dispatch, store } from '../../store/store';
import { LEGACY_SOCKET_NAME } from '../context';
import { areDetailsAsked } from '../questions/askedDetails';
import { stopAwaitingDetails } from '../questions/awaitedDetails';
import {
  askEventListAgain,
  getOpenEventList,
  useVirtualSportsSubIdStore,
} from '../questions/eventLists';
import { handler } from './handler';
import { outdatedEventIds } from './outdatedEventIds';

// The members of a list are checked one by one: an odd one must cost only itself.
const FeedReport = z.object({ payload: z.object({ feedStatuses: z.array(z.unknown()) }) });
const EventList = z.object({ subId: z.string(), items: z.array(z.unknown()) });
const OneEvent = z.object({ payload: z.unknown().optional() });

// One check for three messages: the code that it is turned into is large, and a phone pays for each.
const isEvent = createEventCheck(LEGACY_SOCKET_NAME);
const isFeedStatus = createCheck(
  z.object({ source: OddsSource, isOk: z.boolean() }),
  LEGACY_SOCKET_NAME,
);

export const bettable = handler(FeedReport, ({ payload }) =>
  dispatch(setFeedStatuses({ feedStatuses: payload.feedStatuses.filter(isFeedStatus) })),
);

export const rEvents = handler(EventList, (message, { webSocket }) => {
  // The answer to a question that has just been withdrawn can still arrive. No updates would follow
  // it, so its prices would be stale.
  const question = getOpenEventList(message.subId);
  if (!question) return;

  const events = message.items
    .map((item) => isRecord(item) && item.event)
    .filter(Boolean)
    .filter(isEvent);
  const items = events.map((event) => ({ id: event.id, event }));
  const ids = [...new Set(items.map(({ id }) => id))];
  const { subId, path, live, virtualGroup, size = 0 } = question;
  if (live) {
    coverEvents('liveEvents', subId, ids, replaceLiveEventItems(items));
  } else {
    const isWhole = !virtualGroup && message.items.length < size;
    const outdated = isWhole ? outdatedEventIds(store.getState(), path, ids) : [];
    const push = pushEventItems(items, (id) => areDetailsAsked(webSocket, id));
    coverEvents('events', subId, ids, removeEventItems(outdated), push);
  }
  useEventsDataStore.getState().setEventsData(items);
  useActiveMarketStore.getState().setActiveMarkets(items);
  question.onAnswer?.();
});

/** Events have joined or left a list: the server wants the question again. */
export const eventViewChange = handler(
  z.object({ subId: z.string() }),
  ({ subId }, { webSocket }) => {
    useVirtualSportsSubIdStore.getState().setVirtualSportsSubId(subId);
    askEventListAgain(webSocket, subId);
  },
);

export const eventDetails = handler(OneEvent, ({ payload }, { webSocket }) => {
  // A late answer to a withdrawn question must not replace what a player's page has asked for.
  if (!payload || !isEvent(payload) || !areDetailsAsked(webSocket, payload.id)) return;
  stopAwaitingDetails(payload.id);
  dispatch(pushEventItem({ id: payload.id, event: payload, isWhole: true }));
  useEventsDataStore.getState().pushEventData(payload);
});

/** One of the events that a search has found. */
export const event = handler(OneEvent, ({ payload }) => {
  if (!payload || !isEvent(payload)) return;
  useSearchResultsStore.getState().pushEvent({ id: payload.id, event: payload });
});
