import type { z } from 'zod';
import type { EventID, OddsSource } from '@/vocabulary';
import type { MarketRecord } from '../../records/eventItem';
import { createCheck } from '../../records/messageCheck';
import { LEGACY_SOCKET_NAME } from '../context';

export type MarketsListener = (
  eventId: EventID,
  markets: MarketRecord[],
  downSources: readonly OddsSource[],
) => void;

export interface HandlerTools {
  webSocket?: WebSocket;
  /** Told when a delta has changed the markets of an event whose details are asked for. */
  onDetailsMarketsChange?: MarketsListener;
}

export type Handler = (message: unknown, tools: HandlerTools) => void;

/** A handler that sees only messages of its form; the others are reported and dropped. */
export function handler<S extends z.ZodType>(
  schema: S,
  handle: (message: z.input<S>, tools: HandlerTools) => void,
): Handler {
  const fits = createCheck(schema, LEGACY_SOCKET_NAME);
  return (message, tools) => {
    if (fits(message)) handle(message, tools);
  };
}
