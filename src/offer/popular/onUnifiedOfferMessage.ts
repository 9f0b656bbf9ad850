/*
 * Takes the messages of the popular socket, checks them and applies them to the popular store. The
 * message's type picks the schema, and then the store action: set the list, add or remove an
 * event, or replace parts of one. A message that fails its check is reported and leaves the store
 * as it was.
 */
import { z } from 'zod';
import { isRecord, recordByRecord } from '@/kit/data';
import { captureException } from '@/kit/reporting';
import {
  EventID,
  EVENTS_RESPONSE_MESSAGE_TYPES,
  WEBSOCKET_RESPONSE_MESSAGE_TYPES,
} from '@/vocabulary';
import { reply } from '../messages/replyFields';
import { keepEvent } from '../records/keepUnchanged';
import { LooseMatchInfo } from '../records/matchInfo';
import { compileLazily } from '../records/messageCheck';
import { EventSchema, MarketSchema, type PopularEvent } from './eventSchema';
import { usePopularEventsStore } from './popularEventsStore';

export const POPULAR_SOCKET_NAME = 'UnifiedOfferWebSocket';

const { R_SET_POPULAR_OFFER, R_ACTIVATE_POPULAR_OFFER, R_DEACTIVATE_POPULAR_OFFER } =
  WEBSOCKET_RESPONSE_MESSAGE_TYPES;
const { R_MARKETS_UPDATE, R_MATCH_INFO_UPDATE, R_EVENT_UPDATE } = EVENTS_RESPONSE_MESSAGE_TYPES;

/**
 * Adding a type here also gives it a compiled schema, as the map below is built from these
 * options, but it still needs its own case in the switch.
 */
const PopularWSResponseSchema = z.discriminatedUnion('type', [
  reply(R_SET_POPULAR_OFFER, { events: recordByRecord(z.array(EventSchema)) }),
  reply(R_ACTIVATE_POPULAR_OFFER, { order: z.number(), event: EventSchema }),
  reply(R_DEACTIVATE_POPULAR_OFFER, { eventId: EventID }),
  reply(R_MARKETS_UPDATE, { eventId: EventID, markets: z.array(MarketSchema) }),
  reply(R_MATCH_INFO_UPDATE, { eventId: EventID, matchInfo: LooseMatchInfo }),
  reply(R_EVENT_UPDATE, {
    eventId: EventID,
    event: EventSchema.pick({ fixture: true, mn: true }).partial({ fixture: true }),
  }),
]);

// Compiled type by type, so that the first prices wait only for the check of their own message.
const COMPILED_SCHEMAS = new Map<unknown, () => (typeof PopularWSResponseSchema.options)[number]>(
  PopularWSResponseSchema.options.map((kind) => [kind.shape.type.value, compileLazily(kind)]),
);

export function onUnifiedOfferMessage(message: unknown) {
  // An unknown type, or a message that is no record, finds no compiled schema. The whole union
  // then checks it and fails, which yields the error to report.
  const compiled = isRecord(message) ? COMPILED_SCHEMAS.get(message.type) : undefined;
  const { data, error } = (compiled?.() ?? PopularWSResponseSchema).safeParse(message);
  if (error) return reportInvalid(error, message);

  const { setItems, activate, deactivate } = usePopularEventsStore.getState();
  switch (data.type) {
    case R_SET_POPULAR_OFFER:
      return setItems(data.events);
    case R_ACTIVATE_POPULAR_OFFER:
      // The server counts places from 1 and the list from 0, so order 1 becomes index 0.
      return activate(data.event, data.order - 1);
    case R_DEACTIVATE_POPULAR_OFFER:
      return deactivate(data.eventId);
    case R_MARKETS_UPDATE:
      // The new markets take the place of the whole old list; they are not merged market by
      // market.
      return replaceParts(data.eventId, { markets: data.markets });
    case R_MATCH_INFO_UPDATE:
      return replaceParts(data.eventId, { matchInfo: data.matchInfo });
    case R_EVENT_UPDATE:
      // The schema picks just the fixture and the count of markets, so other fields sent with the
      // event are stripped and cannot overwrite stored ones.
      return replaceParts(data.eventId, data.event);
  }
}

/**
 * Lays the parts over the stored event, field by field at the top level only. The old event is
 * passed along as well, so that `keepEvent` can compare the two.
 */
function replaceParts(id: EventID, parts: Partial<PopularEvent>) {
  usePopularEventsStore.getState().update(id, (event) => keepEvent(event, { ...event, ...parts }));
}

function reportInvalid(error: z.ZodError, data: unknown) {
  // One issue with the message itself, its type or its subscription id makes it basic. For
  // example, a missing subscription id is "invalid basic data", while an empty object among the
  // markets is "invalid data".
  const isBasic = error.issues.some(
    ({ path: [field] }) => !field || field === 'type' || field === 'subscriptionId',
  );
  const message = `${POPULAR_SOCKET_NAME} - ${isBasic ? 'invalid basic data' : 'invalid data'}`;
  captureException(error, { tags: { source: POPULAR_SOCKET_NAME, message }, extra: { data } });
}
