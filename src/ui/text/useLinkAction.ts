import { useEffect, useState } from 'react';
import { captureException } from '@/kit/reporting';

const DEFAULT_LOCK_SECONDS = 30;

export interface LinkAction {
  callback?: () => unknown;
  /** Locks the link for `duration` seconds after each success, and at first with `initialDisable`. */
  disableOnCallback?: { duration?: number; initialDisable?: boolean };
}

/** Runs a link's action and counts down until it may run again. */
export function useLinkAction(action: LinkAction | undefined) {
  const lock = action?.callback && action.disableOnCallback;
  const lockSeconds = lock ? lock.duration || DEFAULT_LOCK_SECONDS : 0;
  const [isBusy, setIsBusy] = useState(false);
  const [secondsLeft, setSecondsLeft] = useState(lock?.initialDisable ? lockSeconds : 0);
  const isCounting = secondsLeft > 0;

  useEffect(() => {
    if (!isCounting) return undefined;
    // By the clock: a phone's timers rest while the customer looks for the code in another app.
    const endMs = Date.now() + lockSeconds * 1000;
    const countDown = () => setSecondsLeft(Math.max(Math.round((endMs - Date.now()) / 1000), 0));
    const timer = setInterval(countDown, 1000);
    return () => clearInterval(timer);
  }, [isCounting, lockSeconds]);

  async function run() {
    const callback = action?.callback;
    if (!callback) return;
    setIsBusy(true);
    try {
      await callback();
      setSecondsLeft(lockSeconds);
    } catch (error) {
      captureException(error, { tags: { type: '[linkAction]' } });
    }
    setIsBusy(false);
  }

  return { run, isLocked: isBusy || isCounting, secondsLeft };
}
