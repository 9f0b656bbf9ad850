import { onMoneyMoved } from '@/app/money';
import { useBalanceStore } from './balanceStore';

/** The new balance comes this long before the answer to the request, or after it. */
const PATIENCE_MS = 3000;

/**
 * The balance's socket sends no pings: that its line is dead shows only when money has moved and no
 * balance comes. Then `reopen` runs, once. Returns the function that stops it.
 */
export function watchForBalance(reopen: () => void): () => void {
  let heardAt = -Infinity;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stopListening = useBalanceStore.subscribe(() => (heardAt = performance.now()));
  const stopWaiting = onMoneyMoved(() => {
    const movedAt = performance.now();
    clearTimeout(timer);
    timer = setTimeout(() => {
      if (heardAt < movedAt - PATIENCE_MS) reopen();
    }, PATIENCE_MS);
  });

  return () => {
    stopListening();
    stopWaiting();
    clearTimeout(timer);
  };
}
