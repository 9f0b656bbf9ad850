import { useState } from 'react';

/** On Android all web views share a process: a page that ends it each time must stay closed. */
const MAX_CRASHES = 3;

/** Counts how often the phone has ended a page. With `crashes` in its `key` the page opens anew. */
export function useCrashes() {
  const [crashes, setCrashes] = useState(0);
  return {
    crashes,
    isGivenUp: crashes > MAX_CRASHES,
    onCrash: () => setCrashes(crashes + 1),
  };
}
