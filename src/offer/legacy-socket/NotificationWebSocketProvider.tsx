import type { ReactNode } from 'react';
import { WEBSOCKET_NOTIFICATIONS_CONFIG_URL } from '@/app/endpoints';
import { WebSocketProvider } from '@/kit/socket';
import { handleOnmessage } from './answers/handleOnmessage';
import type { MarketsListener } from './answers/handler';
import { LEGACY_SOCKET_NAME, NotificationWebSocketContext } from './context';

interface Props {
  isActive?: boolean;
  onDetailsMarketsChange?: MarketsListener;
  children?: ReactNode;
}

/** The legacy socket: prematch lists, event details, search results and live scores. */
export function NotificationWebSocketProvider({
  isActive = true,
  onDetailsMarketsChange,
  children,
}: Props) {
  return (
    <WebSocketProvider
      WebSocketContext={NotificationWebSocketContext}
      configUrl={WEBSOCKET_NOTIFICATIONS_CONFIG_URL}
      isPossibleToInitialise={isActive}
      onmessage={({ data, webSocket }) =>
        handleOnmessage(data, { webSocket, onDetailsMarketsChange })
      }
      webSocketName={LEGACY_SOCKET_NAME}
    >
      {children}
    </WebSocketProvider>
  );
}
