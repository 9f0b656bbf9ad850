import type { ReactNode } from 'react';
import { useBackground } from '@/kit/background';
import { NotificationWebSocketProvider } from '../legacy-socket/NotificationWebSocketProvider';
import type { MessageHandler } from '../notifications-socket/createNotificationsReceiver';
import { NotificationsWebSocketProvider } from '../notifications-socket/NotificationsWebSocketProvider';
import { UnifiedOfferWebSocketProvider } from '../popular/UnifiedOfferWebSocketProvider';

interface Props {
  /** The chain of the notifications socket, in order; `handleEventDetailsMessage` goes last. */
  notificationHandlers: readonly MessageHandler[];
  children?: ReactNode;
}

/** The three offer sockets, open while the app is in the foreground, signed in or not. */
export function OfferProvider({ notificationHandlers, children }: Props) {
  const isActive = !useBackground();

  return (
    <NotificationWebSocketProvider isActive={isActive}>
      <NotificationsWebSocketProvider isActive={isActive} handlers={notificationHandlers}>
        <UnifiedOfferWebSocketProvider>{children}</UnifiedOfferWebSocketProvider>
      </NotificationsWebSocketProvider>
    </NotificationWebSocketProvider>
  );
}
