/*
 * Compares each new stack with the one from the render before and holds the modals that left until
 * a timer clears them.
 */
import { useEffect, useState } from 'react';
import { findLeaving, type ModalStack } from '@/kit/modals';
import { useSheetDuration } from '@/kit/sheets';

const NONE: ModalStack = [];

/** The modals that have left the stack and are still sliding away. */
export function useLeavingModals(stack: ModalStack): ModalStack {
  const duration = useSheetDuration();
  const [known, setKnown] = useState({ stack, leaving: NONE });
  const leaving =
    known.stack === stack ? known.leaving : findLeaving(known.leaving, known.stack, stack);
  if (known.stack !== stack) setKnown({ stack, leaving });

  const lastToLeave = leaving.at(-1);
  // One timer serves all: a further modal leaving restarts it, and when it fires the whole list
  // empties at once.
  useEffect(() => {
    if (!lastToLeave) return undefined;
    const timer = setTimeout(() => setKnown((now) => ({ ...now, leaving: NONE })), duration);
    return () => clearTimeout(timer);
  }, [lastToLeave, duration]);

  return leaving;
}
