import { type Context, type ReactNode, use, useEffect, useLayoutEffect, useState } from 'react';
import { useLatest } from '../hooks';
import { type ConnectionOptions, keepConnected } from './connection';
import { createReceiver } from './messages';
import { createOutbox, type OnSent } from './outbox';

export interface SocketOptions extends Pick<ConnectionOptions, 'watchLine'> {
  configUrl: string;
  webSocketName: string;
  onMessage: (message: unknown) => void;
  /** For a busy feed: its messages are handled together, this often. */
  burstMs?: number;
  heartbeatEnabled?: boolean;
  manualHeartbeatEnabled?: boolean;
}

export interface SocketAccess {
  /**
   * Under a key the text stays in force: it goes out again on every opening, until the key gets
   * another text or is withdrawn. Without a key it goes out once.
   */
  sendMessage: (text: string, key?: string, unsubscribe?: boolean, onSent?: OnSent) => void;
}

interface SocketSwitch {
  enabled?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
}

/** A socket for as long as the caller is mounted and enabled. The result keeps its identity. */
export function useWebSocket(options: SocketOptions & SocketSwitch): SocketAccess {
  const { configUrl, webSocketName, burstMs, watchLine, enabled = true } = options;
  const keepAlive = (options.heartbeatEnabled ?? true) || (options.manualHeartbeatEnabled ?? false);
  const latest = useLatest(options);
  const [outbox] = useState(() => createOutbox(enabled));

  // Before the children's effects, which may send in the very render that enables the socket.
  useLayoutEffect(() => outbox.setEnabled(enabled), [outbox, enabled]);

  useEffect(() => {
    if (!enabled) return undefined;
    const setSocket = (socket?: WebSocket) => {
      outbox.setSocket(socket);
      latest.current.onOpenChange?.(socket !== undefined);
    };
    return keepConnected({
      url: configUrl,
      keepAlive,
      onOpen: setSocket,
      onClose: setSocket,
      onText: createReceiver({
        webSocketName,
        handle: (message) => latest.current.onMessage(message),
        burstMs,
      }),
      watchLine,
    });
  }, [outbox, latest, configUrl, webSocketName, burstMs, keepAlive, watchLine, enabled]);

  return outbox;
}

/** Makes a provider and its reader. Despite its name no hook: it may run when a module loads. */
export function useCreateWebSocketProvider(
  SocketContext: Context<SocketAccess | undefined>,
  options: SocketOptions,
) {
  'use no memo';
  function SocketProvider({ children, ...socketSwitch }: SocketSwitch & { children?: ReactNode }) {
    const access = useWebSocket({ ...options, ...socketSwitch });
    return <SocketContext value={access}>{children}</SocketContext>;
  }

  function useSocketAccess() {
    return use(SocketContext);
  }

  return [SocketProvider, useSocketAccess] as const;
}
