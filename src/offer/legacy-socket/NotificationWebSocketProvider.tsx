import type { ReactNode } from 'react';
import { WEBSOCKET_NOTIFICATIONS_CONFIG_URL } from '@/app/endpoints';
import { inBursts, WebSocketProvider } from '@/kit/socket';
import { handleOnmessage } from './answers/handleOnmessage';
import type { HandlerTools } from './answers/handler';
import { LEGACY_SOCKET_NAME, NotificationWebSocketContext } from './context';

const BURST_MS = 40;

const receive = inBursts<{ data: unknown; tools: HandlerTools }>(
  ({ data, tools }) => handleOnmessage(data, tools),
  BURST_MS,
  LEGACY_SOCKET_NAME,
);

interface Props {
  isActive?: boolean;
  children?: ReactNode;
}

/** The legacy socket: prematch lists, event details, search results and live scores. */
export function NotificationWebSocketProvider({ isActive = true, children }: Props) {
  return (
    <WebSocketProvider
      WebSocketContext={NotificationWebSocketContext}
      configUrl={WEBSOCKET_NOTIFICATIONS_CONFIG_URL}
      isPossibleToInitialise={isActive}
      onmessage={({ data, webSocket }) => receive({ data, tools: { webSocket } })}
      webSocketName={LEGACY_SOCKET_NAME}
    >
      {children}
    </WebSocketProvider>
  );
}
