import { onMoneyMoved } from '@/app/money';
import { useBalanceStore } from './balanceStore';

/** The new balance comes at most this long before the answer to the request, or after it. */
const PATIENCE_MS = 3000;

/** A new session may not be known to the balance's server at once. */
const FIRST_BALANCE_MS = 10_000;

/**
 * The balance's socket sends no pings: that its line is dead shows only when money has moved and no
 * balance comes. Then `reopen` runs, once. Without a first balance nobody can bet, so that one is asked
 * for until it is there. Returns the function that stops it.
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

  let waitMs = FIRST_BALANCE_MS;
  let asking = setTimeout(function ask() {
    if (!useBalanceStore.getState().isLoading) return;
    reopen();
    // A server in trouble must not hear from all phones again and again.
    waitMs *= 2;
    asking = setTimeout(ask, waitMs);
  }, waitMs);

  return () => {
    clearTimeout(asking);
    stopListening();
    stopWaiting();
    clearTimeout(timer);
  };
}
