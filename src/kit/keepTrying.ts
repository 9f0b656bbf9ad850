import { onConnectionReturn } from './network';

/** The last wait repeats. */
const WAITS_MS = [1000, 2000, 5000, 10_000, 30_000, 60_000];

/**
 * For a read that the app makes once and cannot do without. Runs it now and, for as long as it
 * rejects, again after growing waits and as soon as the connection returns. Returns the function
 * that stops it. Never for a request that changes anything.
 */
export function keepTrying(read: () => Promise<unknown>): () => void {
  let failures = 0;
  let isStopped = false;
  /** Set between two attempts only, so that two never run at once. */
  let timer: ReturnType<typeof setTimeout> | undefined;

  function attempt() {
    clearTimeout(timer);
    timer = undefined;
    read().then(stop, () => {
      if (isStopped) return;
      timer = setTimeout(attempt, WAITS_MS[Math.min(failures++, WAITS_MS.length - 1)]);
    });
  }

  function stop() {
    isStopped = true;
    clearTimeout(timer);
    stopWatching();
  }

  const stopWatching = onConnectionReturn(() => {
    failures = 0;
    if (timer !== undefined) attempt();
  });
  attempt();
  return stop;
}
