/*
 * Holds the steps that the target's modal can lead to: an explanation and three questions. None of
 * them takes props; the bet and the typed amount come from the contexts around the stepper. The
 * cash-out question shares its logic with the plain cash-out modal, the change is sent through
 * `saveTarget`, and the exit question sends nothing. Going back returns to the form with the
 * amount still in it.
 */
import { useState } from 'react';
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useStepper } from '@/kit/steps';
import { Modal } from '@/ui/modal';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { AcceptChangesSwitch } from '../question/AcceptChangesSwitch';
import { QuestionModal } from '../question/QuestionModal';
import { useCashoutQuestion } from '../question/useCashoutQuestion';
import { useTargetGuard } from '../question/useTargetGuard';
import { getTarget } from '../rules';
import { useTargetForm } from './AutoCashoutFormProvider';
import { saveTarget } from './saveTarget';

export function HowAutoCashoutWorkModal() {
  const { t } = useRazoruzuTranslation();
  // Serves the back arrow and the button alike. The button also sets `disableClosing`, as
  // otherwise the press would close the whole modal and not just leave this step.
  const { goBack } = useStepper();

  return (
    <Modal
      header={t('sb_myBets:autoCashout.modals.howAutoCashoutWork.header')}
      content={t('sb_myBets:autoCashout.modals.howAutoCashoutWork.description')}
      isClosable={false}
      onBack={goBack}
      actionButtons={[
        {
          variant: 'outline',
          testID: 'go-back-button',
          children: t('sb_myBets:autoCashout.modals.howAutoCashoutWork.goBackButton'),
          disableClosing: true,
          onPress: goBack,
        },
      ]}
    />
  );
}

/** The offer has reached the typed amount already. */
export function CashoutNowModal() {
  const { t } = useRazoruzuTranslation();
  const { goBack } = useStepper();
  // The same hook as in `CashoutModal`, given another text key. Guard, notices and the switch for
  // accepting changes thus behave alike in both places, and a change to the hook affects both.
  const { guard, notice, hearing, acceptance, yes } = useCashoutQuestion(
    'sb_myBets:autoCashout.modals.cashoutNow.yesCashoutButton',
  );

  return (
    <QuestionModal
      header={t('sb_myBets:autoCashout.modals.cashoutNow.header')}
      content={t('sb_myBets:autoCashout.modals.cashoutNow.description')}
      notice={notice}
      guard={guard}
      hearing={hearing}
      no={{
        testID: 'go-back-to-editing-button',
        children: t('sb_myBets:autoCashout.modals.cashoutNow.noBackToEditingButton'),
        onPress: goBack,
      }}
      yes={{ ...yes, testID: 'yes-cashout-button' }}
    >
      <AcceptChangesSwitch {...acceptance} />
    </QuestionModal>
  );
}

/**
 * Asks before one target replaces another, naming the old and the new amount. On a yes it sends
 * exactly the amount that the text names.
 */
export function ChangeAutoCashoutModal() {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  // The question stays as it was put, also when the socket brings the new target before the answer.
  const [previous] = useState(useBet(getTarget));
  // Frozen too, because the form follows the stored target. If the question is about going from 15
  // to 18 and another device sets 20, the form moves to 20, but this step still shows and sends
  // 18.
  const [next] = useState(useTargetForm().amount);

  return (
    <QuestionModal
      header={t('sb_myBets:autoCashout.modals.changeAutoCashout.header')}
      content={t('sb_myBets:autoCashout.modals.changeAutoCashout.description', {
        previousAutoCashoutAmount: getCurrencyFormat(previous),
        newAutoCashoutAmount: getCurrencyFormat(next),
        currency: CURRENCY.PLN,
      })}
      guard={useTargetGuard()}
      no={{
        testID: 'no-keep-previous-button',
        children: t('sb_myBets:autoCashout.modals.changeAutoCashout.noKeepPreviousButton'),
      }}
      yes={{
        testID: 'yes-change-amount-button',
        children: t('sb_myBets:autoCashout.modals.changeAutoCashout.yesChangeAmountButton'),
        // Success closes the modal that holds all the steps, so nothing has to lead back to the
        // form from here.
        onPress: () => void saveTarget(myBetId, next),
      }}
    />
  );
}

/** For the close control and the back arrow alike: what lies under the modal shows again. */
export function AutoCashoutExitModal() {
  // No request hangs on this question, so it passes no guard, and `yes` needs no handler beyond
  // leaving.
  const { t } = useRazoruzuTranslation();
  // Returning keeps the typed amount, as the form provider stands outside the steps.
  const { goBack } = useStepper();

  return (
    <QuestionModal
      header={t('sb_myBets:autoCashout.modals.autoCashoutExit.header')}
      content={t('sb_myBets:autoCashout.modals.autoCashoutExit.description')}
      no={{
        testID: 'no-back-to-editing-button',
        children: t('sb_myBets:autoCashout.modals.autoCashoutExit.noBackToEditingButton'),
        onPress: goBack,
      }}
      yes={{
        testID: 'yes-exit-button',
        children: t('sb_myBets:autoCashout.modals.autoCashoutExit.yesExitButton'),
      }}
    />
  );
}
