import { useState } from 'react';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BetModalScope } from '../../model/BetModalScope';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { getTarget } from '../rules';
import { useIsRequestRunning } from '../runningRequests';
import { QuestionModal } from './QuestionModal';
import { saveTarget } from './saveTarget';

export function TurnOffAutoCashoutModal({ myBetId }: { myBetId: string }) {
  return (
    <BetModalScope myBetId={myBetId}>
      <Question />
    </BetModalScope>
  );
}

function Question() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  // The target is gone before the modal is.
  const [target] = useState(useBet(getTarget));
  const isRunning = useIsRequestRunning('target', myBetId);

  return (
    <QuestionModal
      header={t('sb_myBets:autoCashout.modals.turnOffAutoCashout.header')}
      content={t('sb_myBets:autoCashout.modals.turnOffAutoCashout.description', {
        autoCashoutAmount: getCurrencyFormat(target),
        currency: CURRENCY.PLN,
      })}
      no={{
        testID: 'no-leave-on-button',
        children: t('sb_myBets:autoCashout.modals.turnOffAutoCashout.noLeaveOnButton'),
      }}
      yes={{
        testID: 'yes-turn-off-button',
        children: t('sb_myBets:autoCashout.modals.turnOffAutoCashout.yesTurnOffButton'),
        loading: isRunning,
        disableClosing: true,
        onPress: () => void saveTarget(myBetId, null),
      }}
    />
  );
}
