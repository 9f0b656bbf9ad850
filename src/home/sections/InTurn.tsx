import { type ReactNode, useEffect, useState } from 'react';

/** Those that wait, in the order of their mounting. */
const queue = new Set<() => void>();
let isTurnPlanned = false;

/**
 * Mounts its children in a frame that no other `InTurn` mounts in. A list renders all its visible
 * cards at once, and several lists may: together they would stall the scroll that brought them.
 */
export function InTurn({ children }: { children: ReactNode }) {
  const [hasTurn, setHasTurn] = useState(false);

  useEffect(() => {
    if (hasTurn) return undefined;
    const takeTurn = () => setHasTurn(true);
    queue.add(takeTurn);
    planTurn();
    // Runs once the children are mounted, or are no longer wanted.
    return () => {
      queue.delete(takeTurn);
      planTurn();
    };
  }, [hasTurn]);

  return hasTurn && children;
}

function planTurn() {
  if (isTurnPlanned || queue.size === 0) return;
  isTurnPlanned = true;
  requestAnimationFrame(() => {
    isTurnPlanned = false;
    const [first] = queue;
    first?.();
  });
}
