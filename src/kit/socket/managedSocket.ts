/*
 * Gives code outside components either a single socket that is not replaced, or a connection that
 * `keepConnected` renews after losses.
 */
import { DESTROY_WEBSOCKET_CODE, keepConnected, write } from './connection';
import { decode } from './messages';

const RETRY_DELAY_MS = 5000;

export type ManagedSocket = WebSocket & { unsub(subIds: string[]): void };

interface Status {
  isOpen: boolean;
  webSocket: WebSocket | null;
}

export function WebSocketConstructor(url: string): ManagedSocket | undefined {
  const socket = url ? createSocket(url) : undefined;
  return socket?.readyState === WebSocket.CLOSED ? undefined : socket;
}

/**
 * A connection for code outside components. Closing any of its sockets with
 * `DESTROY_WEBSOCKET_CODE` ends it, whether it is connecting, open or waiting.
 */
export function initialiseWebSocket(
  url: string,
  onOpen?: (status: Status) => void,
  onError?: (event: unknown) => void,
  onMessage?: (message: { webSocket: WebSocket; data: unknown }) => void,
  enabled = true,
  onStatusChange?: (status: Status) => void,
): ManagedSocket | undefined {
  // `keepConnected` makes its first socket before it returns, so `first` is set by the end. Later
  // sockets reach the caller only through the callbacks.
  if (!enabled || !url) return undefined;
  let first: ManagedSocket | undefined;

  const stop = keepConnected({
    url,
    keepAlive: true,
    retryDelaysMs: [RETRY_DELAY_MS],
    onError,
    onOpen: (webSocket) => onOpen?.({ isOpen: true, webSocket }),
    onClose: () => onStatusChange?.({ isOpen: false, webSocket: null }),
    // A text that is no JSON, such as "pong", is passed on as it came.
    onText: (text, webSocket) => onMessage?.({ webSocket, data: decode(text) ?? text }),
    createSocket() {
      const socket = createSocket(url);
      first ??= socket;
      // Any other code closes just this socket, and a new one follows after 5 s. `stop` closes
      // through the prototype, so it does not come back here.
      socket.close = (code, reason) => {
        if (code === DESTROY_WEBSOCKET_CODE) stop();
        else WebSocket.prototype.close.call(socket, code, reason);
      };
      return socket;
    },
  });
  return first;
}

function createSocket(url: string): ManagedSocket {
  const socket = new WebSocket(url);
  // Dropped unless the socket is open.
  const unsub = (subIds: string[]) => write(socket, JSON.stringify({ op: 'unsub', subIds }));
  return Object.assign(socket, { unsub });
}
