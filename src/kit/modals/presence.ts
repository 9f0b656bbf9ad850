import type { ModalStack } from './stack';
import type { ModalEntry } from './types';

/**
 * Which modals, gone from the stack, still render while they slide away. Only the top one is
 * seen to leave. It goes at once when its key is opened again, so that its clean-ups run before
 * the new content starts.
 */
export function findLeaving(leaving: ModalStack, before: ModalStack, now: ModalStack): ModalStack {
  const top = before.at(-1);
  const hasLeft = top && !now.some(({ id }) => id === top.id);
  return (hasLeft ? [...leaving, top] : leaving).filter(
    (gone) => !now.some(({ key }) => key === gone.key),
  );
}

/** A modal is seen when every modal above it lets the one below show through. */
export function isSeen(
  stack: ModalStack,
  entry: ModalEntry,
  showsThrough: (above: ModalEntry) => boolean,
): boolean {
  const index = stack.indexOf(entry);
  return index >= 0 && stack.slice(index + 1).every(showsThrough);
}
