import { onMoneyMoved } from '@/app/money';
import { useBalanceStore } from './balanceStore';

/** The new balance comes at most this long before the answer to the request, or after it. */
const PATIENCE_MS = 3000;

/**
 * The balance's socket sends no pings: that its line is dead shows only when money has moved and no
 * balance comes. Then `reopen` runs, once. Returns the function that stops it.
 */
export function watchForBalance(reopen: () => void): () => void {
  let heardAt = -Infinity;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stopListening = useBalanceStore.subscribe(() => (heardAt = performance.now()));
  const stopWaiting = onMoneyMoved((startedAt) => {
    const earliest = Math.max(startedAt, performance.now() - PATIENCE_MS);
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (heardAt < earliest) reopen();
    }, PATIENCE_MS);
  });

  return () => {
    stopListening();
    stopWaiting();
    clearTimeout(timer);
  };
}
