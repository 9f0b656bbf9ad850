/*
 * Asks whether the automatic cash-out is to be switched off, and does so on a yes. It opens as a
 * modal of its own, also above the one for the target, and therefore brings its own bet scope. The
 * amount in the text is the one handed in, not the stored one.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { OpenBetModalScope } from '../OpenBetModalScope';
import { QuestionModal } from '../question/QuestionModal';
import { useTargetGuard } from '../question/useTargetGuard';
import { saveTarget } from './saveTarget';

interface Props {
  myBetId: string;
  /** Handed in, since the store loses it before the modal has slid away. */
  target: number;
}

export function TurnOffAutoCashoutModal(props: Props) {
  return (
    <OpenBetModalScope myBetId={props.myBetId}>
      <Question {...props} />
    </OpenBetModalScope>
  );
}

/**
 * A separate component, because its hooks need the scope that the outer one sets up.
 */
function Question({ myBetId, target }: Props) {
  const { t } = useRazoruzuTranslation();

  return (
    <QuestionModal
      header={t('sb_myBets:autoCashout.modals.turnOffAutoCashout.header')}
      content={t('sb_myBets:autoCashout.modals.turnOffAutoCashout.description', {
        autoCashoutAmount: getCurrencyFormat(target),
        currency: CURRENCY.PLN,
      })}
      guard={useTargetGuard()}
      no={{
        testID: 'no-leave-on-button',
        children: t('sb_myBets:autoCashout.modals.turnOffAutoCashout.noLeaveOnButton'),
      }}
      yes={{
        testID: 'yes-turn-off-button',
        children: t('sb_myBets:autoCashout.modals.turnOffAutoCashout.yesTurnOffButton'),
        // Null takes the target away. The promise can be dropped, since `saveTarget` reports the
        // outcome itself.
        onPress: () => void saveTarget(myBetId, null),
      }}
    />
  );
}
