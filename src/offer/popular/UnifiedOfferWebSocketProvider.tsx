/*
 * Opens the socket of the popular list and shares the access to it with the tree below through a
 * context. Its messages go to a handler that writes them to the popular store, so data reaches
 * components from there and not through the context.
 */
import { createContext, type ReactNode, use } from 'react';
import { WEBSOCKET_OFFER_POPULAR_CONFIG_URL } from '@/app/endpoints';
import { useBackground } from '@/kit/background';
import { type SocketAccess, useWebSocket } from '@/kit/socket';
import { onUnifiedOfferMessage, POPULAR_SOCKET_NAME } from './onUnifiedOfferMessage';

const SocketContext = createContext<SocketAccess | undefined>(undefined);

/** The socket of the popular list. */
export function UnifiedOfferWebSocketProvider({ children }: { children?: ReactNode }) {
  const socket = useWebSocket({
    configUrl: WEBSOCKET_OFFER_POPULAR_CONFIG_URL,
    webSocketName: POPULAR_SOCKET_NAME,
    onMessage: onUnifiedOfferMessage,
    burstMs: 40,
    enabled: !useBackground(),
  });
  return <SocketContext value={socket}>{children}</SocketContext>;
}

/**
 * Gives undefined outside the provider, so callers must allow for having no socket.
 */
export function useUnifiedOfferWebSocket() {
  return use(SocketContext);
}
