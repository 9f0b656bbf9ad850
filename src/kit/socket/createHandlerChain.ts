import { reportHandlerFailure } from './messages';

/** Answers true when it has consumed the message. */
export type MessageHandler<M = unknown> = (message: M) => boolean;

/** Offers a message to each handler in turn, until one consumes it or fails. */
export function createHandlerChain<M>(
  webSocketName: string,
  handlers: readonly MessageHandler<M>[],
): MessageHandler<M> {
  return (message) => {
    try {
      return handlers.some((handle) => handle(message));
    } catch (error) {
      reportHandlerFailure(error, webSocketName);
      console.error('Error in WebSocket message handling', error);
      return false;
    }
  };
}
