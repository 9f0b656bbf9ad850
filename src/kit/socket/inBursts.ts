import { inOneNotice } from '../state';

type Handler<M> = (message: M) => void;

/**
 * Paces a busy feed. A message after a quiet spell is handled at once; those that follow it wait
 * for the end of the interval and are handled together, in order, so the screen renders once for them.
 */
export function inBursts<M>(handle: Handler<M>, intervalMs: number): Handler<M> {
  const waiting: M[] = [];
  let isQuiet = true;

  function handleBurst() {
    const burst = waiting.splice(0);
    isQuiet = burst.length === 0;
    if (!isQuiet) setTimeout(handleBurst, intervalMs);
    inOneNotice(() => burst.forEach((message) => handle(message)));
  }

  return (message) => {
    waiting.push(message);
    if (isQuiet) handleBurst();
  };
}
