import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { forgetMoneyRequest } from '@/app/money';
import { useMyBetItemProps } from '../../model/MyBetItemProps';
import { targetRequestOf } from '../requestKeys';
import { useRequestGuard } from './useRequestGuard';

/** For the questions that change the target of the automatic cash-out. */
export function useTargetGuard() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const request = targetRequestOf(myBetId);

  // Later the bet itself shows its target, so this outcome is not needed any more.
  useEffect(() => () => forgetMoneyRequest(request), [request]);

  return useRequestGuard(request, {
    running: t('sb_myBets:autoCashout.saving'),
    late: t('sb_myBets:autoCashout.late'),
    unknown: t('sb_myBets:autoCashout.unknown'),
  });
}
