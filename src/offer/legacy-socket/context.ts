import { createContext, use } from 'react';
import type { SocketStatus } from '@/kit/socket';

export const LEGACY_SOCKET_NAME = 'NotificationWebSocket';

export const NotificationWebSocketContext = createContext<SocketStatus>({ isOpen: false });

/** The legacy socket. `webSocket` is there only while it is open, and is a new one each time. */
export function useNotificationWebSocket() {
  return use(NotificationWebSocketContext);
}
