import type { z } from 'zod';
import { isRecord, parseOrReport } from '@/kit/data';
import { type EventID, EVENTS_RESPONSE_MESSAGE_TYPES as TYPE } from '@/vocabulary';
import { useEventsDataStore } from '../events-data/eventsDataStore';
import { type EventRecord, WireEvent } from '../records/eventItem';
import { MatchInfo } from '../records/matchInfo';
import { pushEventItem, removeEventItem } from '../store/eventActions';
import { eventItemSelector } from '../store/eventSelectors';
import { dispatch, store } from '../store/store';
import { isEventCoveredSelector } from '../store/subscriptions';
import { AdaptedEvent, AdaptedMarkets } from './adaptedEvent';
import { NOTIFICATIONS_SOCKET_NAME } from './context';

const ChangedParts = WireEvent.pick({ fixture: true, mn: true }).partial();

// Replies to the live list have the same types and fields as updates of details, but hold the base
// markets only. The id under which the details came tells the two apart.
const detailsSubscriptions = new Map<EventID, unknown>();

/** The last handler of the chain: one event's details, for a player's page. */
export function handleEventDetailsMessage(message: unknown): boolean {
  if (!isRecord(message) || typeof message.eventId !== 'string') return false;
  const { eventId, subscriptionId, item } = message;
  const own =
    subscriptionId && subscriptionId === detailsSubscriptions.get(eventId) ? message : undefined;

  switch (message.type) {
    case TYPE.R_EVENT_DETAILS:
      detailsSubscriptions.set(eventId, subscriptionId);
      return withItem(AdaptedEvent, item, (event) => replaceEvent(eventId, event));
    case TYPE.R_EVENT_UPDATE:
      return isRecord(item) && item.id
        ? withItem(AdaptedEvent, item, (event) => replaceEvent(eventId, event))
        : withItem(ChangedParts, item, (parts) => replaceParts(eventId, parts));
    case TYPE.R_MARKETS_UPDATE:
      return withItem(AdaptedMarkets, item ?? own?.markets, (markets) =>
        replaceParts(eventId, { markets }),
      );
    case TYPE.R_MATCH_INFO_UPDATE:
      return withItem(MatchInfo, item ?? own?.matchInfo, (matchInfo) =>
        replaceParts(eventId, { matchInfo }),
      );
    case TYPE.R_EVENT_HIDE:
      detailsSubscriptions.delete(eventId);
      dispatch(removeEventItem(eventId));
      return true;
    default:
      return false;
  }
}

function replaceEvent(id: EventID, event: EventRecord) {
  // An answer may cross its withdrawal on the wire; nothing would keep its prices up to date.
  if (!isEventCoveredSelector(store.getState(), id)) return;
  dispatch(pushEventItem({ id, event }));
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
  if (stored) dispatch(pushEventItem({ id, event: { ...stored.event, ...parts } }));
}
