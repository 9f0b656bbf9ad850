import { useBackground } from '@/kit/background';
import { useFocusEffect } from '@/kit/focus';
import type { LimitItem } from './limitRecords';
import { refreshLimits } from './useLimitsData';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
/** A timer may come a little early, and would find the old limit. */
const MARGIN_MS = 1000;

/** Asks for the limits anew at the moment when the next of them begins to hold. */
export function useWaitingLimits(limits: LimitItem[]) {
  const isInBackground = useBackground();
  const momentMs = nextMomentOf(limits);
  useFocusEffect(
    () => (momentMs && !isInBackground ? refreshFrom(momentMs) : undefined),
    [momentMs, isInBackground],
  );
}

function nextMomentOf(limits: LimitItem[]): number | undefined {
  const moments = limits.flatMap(({ extended, requestedValidFrom }) =>
    extended.isPending && requestedValidFrom ? requestedValidFrom : [],
  );
  return moments.length > 0 ? Math.min(...moments) : undefined;
}

/** Once the moment has passed, it goes on each minute: the phone's clock may be ahead. */
function refreshFrom(momentMs: number): () => void {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    const leftMs = momentMs - Date.now();
    // A phone cannot wait for weeks: such a timer would end at once.
    const waitMs = leftMs > 0 ? Math.min(leftMs + MARGIN_MS, DAY_MS) : MINUTE_MS;
    timer = setTimeout(() => {
      void refreshLimits();
      wait();
    }, waitMs);
  }
  wait();
  return () => clearTimeout(timer);
}
