import { queueLiveListReply } from '../live-list/replyQueue';

/** Answers true when it has consumed the message. */
export type MessageHandler = (message: unknown) => boolean;

/** A reply goes to the live list, and to the features' handlers until one consumes it or fails. */
export function createNotificationsReceiver(handlers: readonly MessageHandler[]) {
  return (message: unknown) => {
    // First, so that the live list follows whatever the handlers do.
    queueLiveListReply(message);
    handlers.some((handle) => handle(message));
  };
}
