import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { OpenBetModalScope } from '../OpenBetModalScope';
import { useIsRequestRunning } from '../runningRequests';
import { QuestionModal } from './QuestionModal';
import { saveTarget } from './saveTarget';

interface Props {
  myBetId: string;
  /** Handed in, since the store loses it before the modal has slid away. */
  target: number;
}

export function TurnOffAutoCashoutModal({ myBetId, target }: Props) {
  const { t } = useRazoruzuTranslation();
  const isRunning = useIsRequestRunning('target', myBetId);

  return (
    <OpenBetModalScope myBetId={myBetId}>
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
    </OpenBetModalScope>
  );
}
