import { useState } from 'react';

/** On Android all web views share a process: a page that ends it each time must stay closed. */
const MAX_CRASHES = 3;

export interface PageRuns {
  /** The number of this run: in a `key` it makes what belongs to the page start afresh. */
  run: number;
  /** The page cannot be shown until `retry`. */
  hasFailed: boolean;
  onFailure: () => void;
  /** The page is gone: the phone has ended its process, or shows another in its place. */
  onCrash: () => void;
  retry: () => void;
}

/** Opens a page anew after a crash, and after a failure when the customer asks for it. */
export function usePageRuns(): PageRuns {
  const [{ run, crashes, hasFailed }, setState] = useState({
    run: 0,
    crashes: 0,
    hasFailed: false,
  });
  return {
    run,
    hasFailed,
    onFailure: () => setState({ run, crashes, hasFailed: true }),
    onCrash: () =>
      setState({ run: run + 1, crashes: crashes + 1, hasFailed: crashes >= MAX_CRASHES }),
    retry: () => setState({ run: run + 1, crashes: 0, hasFailed: false }),
  };
}
