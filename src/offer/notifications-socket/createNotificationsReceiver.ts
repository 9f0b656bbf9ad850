import { createHandlerChain, type MessageHandler } from '@/kit/socket';
import { queueLiveListReply } from '../live-list/replyQueue';
import { NOTIFICATIONS_SOCKET_NAME } from './context';

/** A reply goes down the features' chain and then, consumed or not, to the live list. */
export function createNotificationsReceiver(handlers: readonly MessageHandler[]) {
  const handleNotificationMessage = createHandlerChain(NOTIFICATIONS_SOCKET_NAME, handlers);
  return (message: unknown) => {
    handleNotificationMessage(message);
    queueLiveListReply(message);
  };
}
