/*
 * Mounts the shared socket provider with the legacy socket's context, address and name, and sends
 * what arrives to `handleOnmessage`.
 */
import type { ReactNode } from 'react';
import { WEBSOCKET_NOTIFICATIONS_CONFIG_URL } from '@/app/endpoints';
import { WebSocketProvider } from '@/kit/socket';
import { handleOnmessage } from './answers/handleOnmessage';
import { LEGACY_SOCKET_NAME, NotificationWebSocketContext } from './context';

interface Props {
  isActive?: boolean;
  children?: ReactNode;
}

/** The legacy socket: prematch lists, event details, search results and live scores. */
export function NotificationWebSocketProvider({ isActive = true, children }: Props) {
  // The socket travels with the data because some handlers need it, to ask a list again or to see
  // whether details were asked for on it.
  return (
    <WebSocketProvider
      WebSocketContext={NotificationWebSocketContext}
      configUrl={WEBSOCKET_NOTIFICATIONS_CONFIG_URL}
      isPossibleToInitialise={isActive}
      onmessage={({ data, webSocket }) => handleOnmessage(data, { webSocket })}
      burstMs={40}
      webSocketName={LEGACY_SOCKET_NAME}
    >
      {children}
    </WebSocketProvider>
  );
}
