import { shallowEqual } from 'fast-equals';
import { useState } from 'react';
import type { EventID } from '@/vocabulary';

/** The same list for as long as it holds the same ids, so that a render asks nothing again. */
export function useStableIds(ids: readonly EventID[]): readonly EventID[] {
  const [stable, setStable] = useState(ids);
  if (shallowEqual(stable, ids)) return stable;
  setStable(ids);
  return ids;
}
