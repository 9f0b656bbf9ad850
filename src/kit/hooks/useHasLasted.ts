import { useEffect, useState } from 'react';
import { startPause } from '../doubleTap';

/** True once the condition has held for that long without a break, and no press is left of that time. */
export function useHasLasted(holds: boolean, ms: number): boolean {
  const [hasLasted, setHasLasted] = useState(false);
  if (!holds && hasLasted) setHasLasted(false);

  useEffect(() => {
    if (!holds) return undefined;
    return startPause(ms, () => setHasLasted(true));
  }, [holds, ms]);

  return holds && hasLasted;
}
