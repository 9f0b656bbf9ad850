import { useState } from 'react';
import { useOneAtATime } from '@/kit/hooks';
import { captureException } from '@/kit/reporting';
import { countFromNow, useSecondsUntil } from '@/kit/useSecondsUntil';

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
  const [findEnd, setFindEnd] = useState(() =>
    countFromNow(lock?.initialDisable ? lockSeconds : 0),
  );
  const secondsLeft = useSecondsUntil(findEnd);

  const run = useOneAtATime(async () => {
    const callback = action?.callback;
    if (!callback) return;
    setIsBusy(true);
    try {
      await callback();
      setFindEnd(() => countFromNow(lockSeconds));
    } catch (error) {
      captureException(error, { tags: { type: '[linkAction]' } });
    }
    setIsBusy(false);
  });

  return { run, isLocked: isBusy || secondsLeft > 0, secondsLeft };
}
