/**
 * Calls its listeners in the order they were added; a function added twice is held and called
 * once.
 */
export function createSignal<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    /** Returns the function that stops listening. */
    listen(listener: (value: T) => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    emit(value: T) {
      for (const listener of listeners) listener(value);
    },
  };
}
