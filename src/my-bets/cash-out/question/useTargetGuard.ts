import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest, isNews } from '@/app/money';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { targetRequestOf } from '../requestKeys';
import { useRequestGuard } from './useRequestGuard';

/** For the questions that change the target of the automatic cash-out. */
export function useTargetGuard() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const request = targetRequestOf(myBetId);

  useEffect(() => () => leave(request), [request]);

  return useRequestGuard(request, {
    running: t('sb_myBets:autoCashout.saving'),
    late: t('sb_myBets:autoCashout.late'),
    unknown: t('sb_myBets:autoCashout.unknown'),
  });
}

/**
 * A doubt that the question has shown for a moment only is told again outside. Later the bet itself
 * shows its target. A success has closed the question, and may still be news.
 */
function leave(request: string) {
  const outcome = getMoneyRequest(request);
  if (outcome.status === 'done') return;
  if (outcome.status === 'unknown' && isNews(outcome)) outcome.tell?.();
  forgetMoneyRequest(request);
}
