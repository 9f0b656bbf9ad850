import { captureException } from '../reporting';
import type { MessageHandler } from './createHandlerChain';

/**
 * Wraps a handler so that its failure is logged and reported under the given name, and the next
 * handler still runs.
 */
export function nameHandler(name: string, handle: MessageHandler): MessageHandler {
  return (message) => {
    try {
      return handle(message);
    } catch (error) {
      console.error(`Error in ${name}`, error);
      captureException(error, { tags: { type: `[${name}]` } });
      return false;
    }
  };
}
