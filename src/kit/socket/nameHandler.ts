import { captureException } from '../reporting';
import type { MessageHandler } from './createHandlerChain';

/** Has a handler fail under its own name, in the console and in the reports; the next one goes on. */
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
