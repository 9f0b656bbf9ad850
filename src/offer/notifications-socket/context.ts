/*
 * Holds the context through which components reach the notifications socket; outside its provider
 * the hook gives undefined.
 */
import { createContext, use } from 'react';
import type { SocketAccess } from '@/kit/socket';

export const NOTIFICATIONS_SOCKET_NAME = 'NotificationsWebSocket';

export const NotificationsWebSocketContext = createContext<SocketAccess | undefined>(undefined);

export function useNotificationsWebSocket() {
  return use(NotificationsWebSocketContext);
}
