import { useEffect, useState } from 'react';

/** True once the condition has held for that long without a break. */
export function useHasLasted(holds: boolean, ms: number): boolean {
  const [hasLasted, setHasLasted] = useState(false);
  if (!holds && hasLasted) setHasLasted(false);

  useEffect(() => {
    if (!holds) return undefined;
    const timer = setTimeout(() => setHasLasted(true), ms);
    return () => clearTimeout(timer);
  }, [holds, ms]);

  return holds && hasLasted;
}
