/*
 * Routes each message of the legacy socket to the handler for its `type`, together with the tools
 * that the handler may need.
 */
import { isRecord } from '@/kit/data';
import { WEBSOCKET_RESPONSE_MESSAGE_TYPES as TYPE } from '@/vocabulary';
import { delta } from './deltaHandlers';
import { bettable, event, eventDetails, eventViewChange, rEvents } from './eventHandlers';
import type { Handler, HandlerTools } from './handler';
import {
  matchInfoDelta,
  matchInfoEventAdded,
  matchInfoEventRemoved,
  rMatchInfo,
} from './resultHandlers';

/**
 * Both kinds of delta share one handler. The keys are typed `unknown` so that an unchecked `type`
 * can be looked up as it is.
 */
const HANDLERS = new Map<unknown, Handler>([
  [TYPE.BETTABLE, bettable],
  [TYPE.R_EVENTS, rEvents],
  [TYPE.EVENT_VIEW_CHANGE, eventViewChange],
  [TYPE.DELTA, delta],
  [TYPE.EVENT_DETAILS, eventDetails],
  [TYPE.DETAILS_DELTA, delta],
  [TYPE.EVENT, event],
  [TYPE.R_MATCH_INFO, rMatchInfo],
  [TYPE.MATCH_INFO_DELTA, matchInfoDelta],
  [TYPE.MATCH_INFO_EVENT_ADDED, matchInfoEventAdded],
  [TYPE.MATCH_INFO_EVENT_REMOVED, matchInfoEventRemoved],
]);

/** The server sends more types than these; we have no use for the others. */
export function handleOnmessage(message: unknown, tools: HandlerTools) {
  // Only the type is read here; each handler checks the rest of its message itself.
  if (isRecord(message)) HANDLERS.get(message.type)?.(message, tools);
}
