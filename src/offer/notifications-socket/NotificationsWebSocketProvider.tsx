/*
 * Opens the notifications socket and shares the access to it with the tree below through a
 * context. Incoming messages go to a receiver built from the handlers, which queues each one for
 * the live list before any handler sees it.
 */
import type { ReactNode } from 'react';
import { WEBSOCKET_OFFER_NOTIFICATION_CONFIG_URL } from '@/app/endpoints';
import { useWebSocket } from '@/kit/socket';
import { NOTIFICATIONS_SOCKET_NAME, NotificationsWebSocketContext } from './context';
import { createNotificationsReceiver, type MessageHandler } from './createNotificationsReceiver';

interface Props {
  /**
   * Tried in this order until one answers true, so a handler that accepts broadly must come after
   * the narrower ones.
   */
  handlers: readonly MessageHandler[];
  isActive?: boolean;
  children?: ReactNode;
}

/** The socket of typed questions and replies: sport tree, live list, fantasy, home sections. */
export function NotificationsWebSocketProvider({ handlers, isActive = true, children }: Props) {
  const socket = useWebSocket({
    configUrl: WEBSOCKET_OFFER_NOTIFICATION_CONFIG_URL,
    webSocketName: NOTIFICATIONS_SOCKET_NAME,
    onMessage: createNotificationsReceiver(handlers),
    enabled: isActive,
  });

  return <NotificationsWebSocketContext value={socket}>{children}</NotificationsWebSocketContext>;
}
