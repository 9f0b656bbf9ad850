import { captureException } from '../reporting';
import { inBursts } from './inBursts';

/** The value of a JSON text; nothing for any other text, such as "pong". */
export function decode(text: unknown): unknown {
  if (typeof text !== 'string') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

interface Receiver {
  webSocketName: string;
  handle: (message: unknown, webSocket: WebSocket) => void;
  /** For a busy feed: see `inBursts`. */
  burstMs?: number;
}

/**
 * Gives the function that takes a socket's texts and hands the JSON messages on. Handlers need not
 * catch: a failure is reported here, and costs only its own message, also within a burst.
 */
export function createReceiver({ webSocketName, handle, burstMs }: Receiver) {
  function handOver({ message, webSocket }: { message: unknown; webSocket: WebSocket }) {
    try {
      handle(message, webSocket);
    } catch (error) {
      console.error('Error in WebSocket message handling', error);
      // Neither the address nor the message goes along: both may hold a session token.
      captureException(error, { tags: { type: `[${webSocketName}]` } });
    }
  }
  const receive = burstMs ? inBursts(handOver, burstMs) : handOver;

  return (text: unknown, webSocket: WebSocket) => {
    const message = decode(text);
    if (message !== undefined) receive({ message, webSocket });
  };
}
