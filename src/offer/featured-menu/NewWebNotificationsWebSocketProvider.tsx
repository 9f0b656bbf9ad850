/*
 * Keeps a socket for the featured sports menu, passes activations and deactivations on to two
 * callbacks, and shares the socket with the widgets below through a context. Messages of other
 * types are dropped.
 */
import { createContext, type ReactNode, use } from 'react';
import { WEBSOCKET_NEW_WEB_NOTIFICATIONS_CONFIG_URL } from '@/app/endpoints';
import { useBackground } from '@/kit/background';
import { isRecord } from '@/kit/data';
import { type SocketAccess, useWebSocket } from '@/kit/socket';
import { WEBSOCKET_RESPONSE_MESSAGE_TYPES as TYPE } from '@/vocabulary';

interface Props {
  /** The messages come as received: the menu checks them. */
  onActivate: (message: unknown) => void;
  onDeactivate: (message: unknown) => void;
  children?: ReactNode;
}

/**
 * Outside the provider the hook gives undefined and does not throw, so callers must allow for
 * that.
 */
const SocketContext = createContext<SocketAccess | undefined>(undefined);

/** The socket of the featured sports menu, which mounts it around itself. */
export function NewWebNotificationsWebSocketProvider({
  onActivate,
  onDeactivate,
  children,
}: Props) {
  const socket = useWebSocket({
    configUrl: WEBSOCKET_NEW_WEB_NOTIFICATIONS_CONFIG_URL,
    webSocketName: 'NewWebNotificationsWebSocket',
    enabled: !useBackground(),
    onMessage(message) {
      // A message that is not a record yields `false` here, which matches neither type.
      const type = isRecord(message) && message.type;
      if (type === TYPE.FEATURED_MENU_ACTIVATE) onActivate(message);
      if (type === TYPE.FEATURED_MENU_DEACTIVATE) onDeactivate(message);
    },
  });
  return <SocketContext value={socket}>{children}</SocketContext>;
}

export function useNewWebNotificationsWebSocket() {
  return use(SocketContext);
}
