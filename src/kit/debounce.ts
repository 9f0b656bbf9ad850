export interface Debounced<Args extends unknown[]> {
  (...args: Args): void;
  cancel(): void;
  /** Makes the waiting call at once, if there is one. */
  flush(): void;
}

/** Calls `run` with the last arguments once the calls have paused for the delay. */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => unknown,
  delayMs: number,
): Debounced<Args> {
  let waiting: { args: Args; timer: ReturnType<typeof setTimeout> } | undefined;

  function cancel() {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  }

  function flush() {
    const args = waiting?.args;
    cancel();
    if (args) run(...args);
  }

  function call(...args: Args) {
    cancel();
    waiting = { args, timer: setTimeout(flush, delayMs) };
  }

  return Object.assign(call, { cancel, flush });
}
