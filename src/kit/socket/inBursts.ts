import { inOneNotice } from '../state';
import { reportHandlerFailure } from './messages';

type Handler<M> = (message: M) => void;

/**
 * Paces a busy feed. A message after a quiet spell is handled at once; those that follow it wait
 * for the end of the interval and are handled together, in order, so the screen renders once for them.
 */
export function inBursts<M = unknown>(
  handle: Handler<M>,
  intervalMs: number,
  webSocketName: string,
): Handler<M> {
  const waiting: M[] = [];
  let isQuiet = true;

  function handleBurst() {
    const burst = waiting.splice(0);
    isQuiet = burst.length === 0;
    if (!isQuiet) setTimeout(handleBurst, intervalMs);

    inOneNotice(() => {
      for (const message of burst) {
        try {
          handle(message);
        } catch (error) {
          reportHandlerFailure(error, webSocketName);
        }
      }
    });
  }

  return (message) => {
    waiting.push(message);
    if (isQuiet) handleBurst();
  };
}
