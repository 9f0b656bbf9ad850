import { type ReactNode, useEffect } from 'react';
import { useBackground } from '@/kit/background';
import type { MessageHandler } from '@/kit/socket';
import { loadMissingConfiguration } from '../configuration/loadInitConfiguration';
import type { MarketsListener } from '../legacy-socket/answers/handler';
import { useNotificationWebSocket } from '../legacy-socket/context';
import { NotificationWebSocketProvider } from '../legacy-socket/NotificationWebSocketProvider';
import { NotificationsWebSocketProvider } from '../notifications-socket/NotificationsWebSocketProvider';
import { UnifiedOfferWebSocketProvider } from '../popular/UnifiedOfferWebSocketProvider';

interface Props {
  /** The chain of the notifications socket, in order; `handleEventDetailsMessage` goes last. */
  notificationHandlers: readonly MessageHandler[];
  /** Told when a delta has changed the markets of an event whose details are asked for. */
  onDetailsMarketsChange?: MarketsListener;
  children?: ReactNode;
}

/** The three offer sockets, open while the app is in the foreground, signed in or not. */
export function OfferProvider({ notificationHandlers, onDetailsMarketsChange, children }: Props) {
  const isActive = !useBackground();

  return (
    <NotificationWebSocketProvider
      isActive={isActive}
      onDetailsMarketsChange={onDetailsMarketsChange}
    >
      <MissingConfigurationLoader />
      <NotificationsWebSocketProvider isActive={isActive} handlers={notificationHandlers}>
        <UnifiedOfferWebSocketProvider>{children}</UnifiedOfferWebSocketProvider>
      </NotificationsWebSocketProvider>
    </NotificationWebSocketProvider>
  );
}

/** A socket that opens says better than the device's network state that the operator is in reach. */
function MissingConfigurationLoader() {
  const { webSocket } = useNotificationWebSocket();
  useEffect(() => {
    if (webSocket) loadMissingConfiguration();
  }, [webSocket]);
  return null;
}
