type Listener = () => void;

let due: Set<Listener> | undefined;

/**
 * Runs work that may change stores many times. The changes count at once, but components that read
 * with an equality hear of them once, at the end: hundreds of selectors run for each notice.
 */
export function inOneNotice(work: () => void) {
  if (due) return work();
  const listeners = new Set<Listener>();
  due = listeners;
  try {
    work();
  } finally {
    due = undefined;
    listeners.forEach((listener) => listener());
  }
}

/** Calls the listener now, or when the running `inOneNotice` ends. */
export function notify(listener: Listener) {
  if (due) due.add(listener);
  else listener();
}
