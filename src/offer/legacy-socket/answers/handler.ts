import type { z } from 'zod';
import { createCheck, type LooseMembers } from '../../records/messageCheck';
import { LEGACY_SOCKET_NAME } from '../context';

export interface HandlerTools {
  webSocket?: WebSocket;
}

export type Handler = (message: unknown, tools: HandlerTools) => void;

/** A handler that sees only messages of its form; the others are reported and dropped. */
export function handler<S extends z.ZodType>(
  schema: S,
  handle: (message: z.input<S>, tools: HandlerTools) => void,
  loose?: LooseMembers,
): Handler {
  const fits = createCheck(schema, LEGACY_SOCKET_NAME, loose);
  return (message, tools) => {
    if (fits(message)) handle(message, tools);
  };
}
