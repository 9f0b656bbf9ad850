import type { z } from 'zod';
import { isRecord, parseOrReport } from '@/kit/data';
import { awaitAnswer, sendPing } from '@/kit/socket';
import { type EventID, EVENTS_RESPONSE_MESSAGE_TYPES as TYPE, type PlayerID } from '@/vocabulary';
import { useEventsDataStore } from '../events-data/eventsDataStore';
import { type EventRecord, WireEvent } from '../records/eventItem';
import { LooseMatchInfo } from '../records/matchInfo';
import { endEvent, pushEventItem, removeEventItem } from '../store/eventActions';
import { eventItemSelector } from '../store/eventSelectors';
import { dispatch, store } from '../store/store';
import { AdaptedEvent, AdaptedMarkets } from './adaptedEvent';
import { NOTIFICATIONS_SOCKET_NAME } from './context';

const ChangedParts = WireEvent.pick({ fixture: true, mn: true }).partial();

const DETAILS_REPLIES = new Set<unknown>([
  TYPE.R_EVENT_DETAILS,
  TYPE.R_EVENT_UPDATE,
  TYPE.R_MARKETS_UPDATE,
  TYPE.R_MATCH_INFO_UPDATE,
]);

export interface AskedDetails {
  eventId: EventID;
  /** Narrows the markets to those of one player. */
  playerId?: PlayerID;
}

interface Question extends AskedDetails {
  stopAwaiting?: () => void;
}

/** By subscription id. */
const openQuestions = new Map<unknown, Question>();

/** Accepts the replies to a question until the returned function is called. */
export function expectEventDetails(subscriptionId: string, asked: Question) {
  openQuestions.set(subscriptionId, asked);
  return () => {
    asked.stopAwaiting?.();
    openQuestions.delete(subscriptionId);
  };
}

/** For each time that the question goes out. Without an answer the player's last prices are old. */
export function awaitEventDetails(asked: Question, webSocket: WebSocket) {
  asked.stopAwaiting?.();
  asked.stopAwaiting = awaitAnswer(webSocket, () => {
    // Any other item belongs to the legacy socket, which may be keeping it up to date.
    if (eventItemSelector(store.getState(), asked.eventId)?.playerId)
      dispatch(removeEventItem(asked.eventId));
  });
  sendPing(webSocket);
}

/** The last handler of the chain: one event's details, for a player's page. */
export function handleEventDetailsMessage(message: unknown): boolean {
  if (!isRecord(message) || typeof message.eventId !== 'string') return false;
  const { type, eventId, subscriptionId, item } = message;
  const asked = openQuestions.get(subscriptionId);
  // Replies to the live list have the same types, and an answer may cross its withdrawal on the
  // wire. Either would put a few markets in place of all that an event's screen shows.
  if (DETAILS_REPLIES.has(type) && asked?.eventId !== eventId) return true;

  switch (type) {
    case TYPE.R_EVENT_DETAILS:
      return withItem(AdaptedEvent, item, (event) => replaceEvent(eventId, event, asked));
    case TYPE.R_EVENT_UPDATE:
      return isRecord(item) && item.id
        ? withItem(AdaptedEvent, item, (event) => replaceEvent(eventId, event, asked))
        : withItem(ChangedParts, item, (parts) => replaceParts(eventId, parts));
    case TYPE.R_MARKETS_UPDATE:
      return withItem(AdaptedMarkets, item ?? message.markets, (markets) =>
        replaceParts(eventId, { markets }),
      );
    case TYPE.R_MATCH_INFO_UPDATE:
      return withItem(LooseMatchInfo, item ?? message.matchInfo, (matchInfo) =>
        replaceParts(eventId, { matchInfo }),
      );
    case TYPE.R_EVENT_HIDE:
      dispatch(endEvent(eventId));
      return true;
    default:
      return false;
  }
}

function replaceEvent(id: EventID, event: EventRecord, asked: Question | undefined) {
  asked?.stopAwaiting?.();
  dispatch(pushEventItem({ id, event, playerId: asked?.playerId }));
  useEventsDataStore.getState().pushEventData(event);
}

function withItem<S extends z.ZodType>(
  schema: S,
  item: unknown,
  apply: (item: z.output<S>) => void,
) {
  if (!item) return true;
  const valid = parseOrReport(schema, item, NOTIFICATIONS_SOCKET_NAME);
  if (valid !== undefined) apply(valid);
  return valid !== undefined;
}

function replaceParts(id: EventID, parts: Partial<EventRecord>) {
  const stored = eventItemSelector(store.getState(), id);
  if (!stored) return;
  dispatch(pushEventItem({ id, event: { ...stored.event, ...parts }, playerId: stored.playerId }));
}
