/*
 * Asks for confirmation before one bet is cashed out. The outer component supplies the bet's
 * scope, and the inner one draws what `useCashoutQuestion` hands it, so the notice, the switch and
 * the buttons share one state. While the guard holds, the modal cannot be closed and its second
 * button is disabled.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useCloseModal } from '@/kit/modals';
import { Modal } from '@/ui/modal';
import { OpenBetModalScope } from './OpenBetModalScope';
import { AcceptChangesSwitch } from './question/AcceptChangesSwitch';
import { QuestionContent } from './question/QuestionContent';
import { useCashoutQuestion } from './question/useCashoutQuestion';

export function CashoutModal({ myBetId }: { myBetId: string }) {
  return (
    <OpenBetModalScope myBetId={myBetId}>
      <Confirmation />
    </OpenBetModalScope>
  );
}

function Confirmation() {
  const { t } = useRazoruzuTranslation();
  const { guard, notice, hearing, acceptance, yes } = useCashoutQuestion(
    'sb_myBets:cashoutModalButton',
  );
  // One wrapped function serves the close control and the second button, so no way out bypasses
  // the guard. The button therefore needs `disableClosing`, or a press would also close the modal
  // by itself.
  const leave = guard.leaveBy(useCloseModal());

  return (
    <Modal
      header={t('sb_myBets:cashout')}
      isClosable={!guard.isHeld}
      onClose={leave}
      content={
        <QuestionContent text={t('sb_myBets:cashoutInformation')} notice={guard.notice ?? notice}>
          <AcceptChangesSwitch {...acceptance} />
        </QuestionContent>
      }
      actionsProps={hearing}
      actionButtons={[
        {
          ...yes,
          variant: 'success',
          loading: guard.isRunning,
          disableClosing: true,
          onPress: guard.answerBy(yes.onPress),
          testID: 'cashoutConfirmButton',
        },
        {
          variant: 'outline',
          disabled: guard.isHeld,
          disableClosing: true,
          onPress: leave,
          children: guard.leaveLabel ?? t('sb_myBets:cashoutCancel'),
        },
      ]}
    />
  );
}
