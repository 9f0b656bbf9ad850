import { useRef } from 'react';
import { getMoneyRequest, useMoneyRequest } from '@/app/money';

export interface RequestGuard {
  isRunning: boolean;
  /** What is to be said of the request. */
  notice?: string;
  /** Wrap every way out in the first and the "yes" in the second. */
  leaveBy: (way: () => void) => () => void;
  answerBy: (send: () => void) => () => void;
}

/** For a question whose "yes" sends nothing. */
export const UNGUARDED: RequestGuard = {
  isRunning: false,
  leaveBy: (way) => way,
  answerBy: (send) => send,
};

/**
 * For a question whose "yes" sends this request. While it runs there is no way out, and after a way
 * out there is no "yes", also for a second finger in the same moment: it comes before the next render.
 */
export function useRequestGuard(
  request: string,
  texts: { running: string; unknown: string },
): RequestGuard {
  const { status } = useMoneyRequest(request);
  const hasLeft = useRef(false);

  return {
    isRunning: status === 'running',
    notice: status === 'running' || status === 'unknown' ? texts[status] : undefined,
    leaveBy: (way) => () => {
      if (getMoneyRequest(request).status === 'running') return;
      hasLeft.current = true;
      way();
    },
    answerBy: (send) => () => {
      if (!hasLeft.current) send();
    },
  };
}
