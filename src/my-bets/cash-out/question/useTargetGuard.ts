import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { forgetMoneyRequest, getMoneyRequest } from '@/app/money';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { targetRequestOf } from '../requestKeys';
import { useRequestGuard } from './useRequestGuard';

/** For the questions that change the target of the automatic cash-out. */
export function useTargetGuard() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const request = targetRequestOf(myBetId);
  const guard = useRequestGuard(request, {
    running: t('sb_myBets:autoCashout.saving'),
    late: t('sb_myBets:autoCashout.late'),
    unknown: t('sb_myBets:autoCashout.unknown'),
  });

  // Below the guard, which first tells a doubt again. Later the bet itself shows its target. A success
  // has closed the question, and may still be news.
  useEffect(
    () => () => {
      if (getMoneyRequest(request).status !== 'done') forgetMoneyRequest(request);
    },
    [request],
  );
  return guard;
}
