import { isRecord, ownValue } from '@/kit/data';
import { captureException } from '@/kit/reporting';

/** It comes from a page that is not ours: check each member before use. */
export type PageMessage = Record<string, unknown>;

export type MessageHandlers = Record<string, (message: PageMessage) => unknown>;

/** Gives the name under which a message is looked up. */
export type NameOfMessage = (message: PageMessage) => unknown;

/** Hands a page's text to the handler that it names. Pages say much that is not meant for us. */
export function deliverMessage(
  text: string,
  handlers: MessageHandlers,
  nameOf: NameOfMessage = (message) => message.type,
  onUnreadable?: (error: unknown) => void,
): void {
  const message = parse(text, onUnreadable);
  if (!isRecord(message)) return;

  const report = (error: unknown) => captureException(error, { tags: { type: '[WebView]' } });
  try {
    const name = nameOf(message);
    const outcome = typeof name === 'string' && ownValue(handlers, name)?.(message);
    if (outcome instanceof Promise) outcome.catch(report);
  } catch (error) {
    report(error);
  }
}

function parse(text: string, onUnreadable?: (error: unknown) => void): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    onUnreadable?.(error);
    return undefined;
  }
}
