import { useEffect, useEffectEvent, useRef } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  getMoneyRequest,
  isNews,
  type MoneyRequest,
  tellMoneyTrouble,
  useMoneyRequest,
} from '@/app/money';
import { useHasLasted } from '@/kit/hooks';
import { useCloseModal } from '@/kit/modals';

export interface RequestGuard {
  isRunning: boolean;
  /** There is no way out now. */
  isHeld: boolean;
  /** What the way out says in place of its own words. */
  leaveLabel?: string;
  /** What is to be said of the request. */
  notice?: string;
  /** Wrap every way out in the first and the "yes" in the second. */
  leaveBy: (way: () => void) => () => void;
  answerBy: (send: () => void) => () => void;
}

/** For a question whose "yes" sends nothing. */
export const UNGUARDED: RequestGuard = {
  isRunning: false,
  isHeld: false,
  leaveBy: (way) => way,
  answerBy: (send) => send,
};

/** Longer than a live cash-out takes. */
const PATIENCE_MS = 5000;

/**
 * For a question whose "yes" sends this request. While it runs there is no way out, unless its answer
 * is late: then each way closes the modal, and the outcome is told elsewhere. After a way out there is
 * no "yes", also for a second finger in the same moment: it comes before the next render.
 */
export function useRequestGuard(
  request: string,
  texts: Partial<Record<MoneyRequest['status'] | 'late', string>>,
): RequestGuard {
  const { t } = useRazoruzuTranslation();
  const { status } = useMoneyRequest(request);
  const isRunning = status === 'running';
  const isLate = useHasLasted(isRunning, PATIENCE_MS);
  const hasLeft = useRef(false);
  const close = useCloseModal();

  // A doubt that the question has shown for a moment only is told again outside.
  const leaveDoubt = useEffectEvent(() => {
    const outcome = getMoneyRequest(request);
    if (texts.unknown && outcome.status === 'unknown' && isNews(outcome))
      tellMoneyTrouble(request, 'warning', texts.unknown);
  });
  useEffect(() => () => leaveDoubt(), []);

  return {
    isRunning,
    isHeld: isRunning && !isLate,
    leaveLabel: isLate ? t('sb_base:close') : undefined,
    notice: texts[isLate ? 'late' : status],
    leaveBy: (way) => () => {
      if (getMoneyRequest(request).status === 'running' && !isLate) return;
      hasLeft.current = true;
      if (isLate) close();
      else way();
    },
    answerBy: (send) => () => {
      if (!hasLeft.current) send();
    },
  };
}
