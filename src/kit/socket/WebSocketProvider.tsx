import { type Context, type ReactNode, useEffect, useState } from 'react';
import { useLatest } from '../hooks';
import { keepConnected, write } from './connection';
import { createReceiver } from './messages';

export interface SocketStatus {
  isOpen: boolean;
  webSocket?: WebSocket;
}

interface Props {
  WebSocketContext: Context<SocketStatus>;
  configUrl: string;
  isPossibleToInitialise: boolean;
  onmessage: (message: { data: unknown; webSocket: WebSocket }) => void;
  webSocketName: string;
  /** For a busy feed: its messages are handled together, this often. */
  burstMs?: number;
  children?: ReactNode;
}

const CLOSED: SocketStatus = { isOpen: false };

/** Publishes the socket itself and replays nothing: its senders ask again when it opens. */
export function WebSocketProvider(props: Props) {
  const { WebSocketContext, configUrl, isPossibleToInitialise, webSocketName, burstMs } = props;
  const [status, setStatus] = useState(CLOSED);
  const onmessage = useLatest(props.onmessage);

  useEffect(() => {
    if (!isPossibleToInitialise) return undefined;
    return keepConnected({
      url: configUrl,
      keepAlive: true,
      onOpen: (webSocket) => setStatus({ isOpen: true, webSocket }),
      onClose: () => setStatus(CLOSED),
      onText: createReceiver({
        webSocketName,
        handle: (data, webSocket) => onmessage.current({ data, webSocket }),
        burstMs,
      }),
    });
  }, [configUrl, isPossibleToInitialise, webSocketName, burstMs, onmessage]);

  return <WebSocketContext value={status}>{props.children}</WebSocketContext>;
}

/** Does nothing on a closed or absent socket. */
export function sendMessage(webSocket: WebSocket | undefined, text: string) {
  write(webSocket, text);
}
