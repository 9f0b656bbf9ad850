import { useLayoutEffect, useRef } from 'react';
import type { ModalStack } from '@/kit/modals';
import { getReaderReturn } from '@/platform/readerPlace';

/** Takes a screen reader, and the browser's keyboard, back to what opened a modal once it is gone. */
export function useReaderReturn(stack: ModalStack): void {
  const returns = useRef(new Map<number, () => void>());

  useLayoutEffect(() => {
    const known = returns.current;
    const gone = [...known.keys()].filter((id) => !stack.some((entry) => entry.id === id));
    const goBack = gone[0] === undefined ? undefined : known.get(gone[0]);
    gone.forEach((id) => known.delete(id));

    const opened = stack.filter(({ id }) => !known.has(id));
    // A modal that replaces another one, such as the success after a question, leads back to where
    // that one was opened.
    opened.forEach(({ id }) => known.set(id, goBack ?? getReaderReturn()));
    if (opened.length === 0) goBack?.();
  }, [stack]);
}
