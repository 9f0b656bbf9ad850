import { captureException } from '../reporting';

/** The value of a JSON text; nothing for any other text, such as "pong". */
export function decode(text: unknown): unknown {
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Hands a JSON message over. A handler's failure is reported and does not stop the next one. */
export function deliver(text: unknown, webSocketName: string, handle: (message: unknown) => void) {
  const message = decode(text);
  if (message === undefined) return;
  try {
    handle(message);
  } catch (error) {
    reportHandlerFailure(error, webSocketName);
  }
}

// Neither the address nor the message goes along: both may hold a session token.
export function reportHandlerFailure(error: unknown, webSocketName: string) {
  captureException(error, { tags: { type: `[${webSocketName}]` } });
}
