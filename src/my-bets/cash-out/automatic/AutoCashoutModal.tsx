/*
 * Lets the customer set, change or switch off the automatic cash-out of a bet. The typed amount
 * lives in the form provider around the steps, so a visit to the explanation and back does not
 * lose it. One guard is created here and passed down to the field, which ties the close control,
 * the back arrow and the action button to the same request. The summary and the card read the bet
 * from context.
 */
import { useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { previousModalKeySelector, useCloseModal, useModalsStore } from '@/kit/modals';
import { useStepper } from '@/kit/steps';
import { Box, Button, Text } from '@/kit/ui';
import { InfoCircle } from '@/ui/icons';
import { Modal } from '@/ui/modal';
import { Colors } from '@/ui/theme';
import { MyBetAmount } from '../../card/figures/MyBetAmount';
import { MyBetItemStatusAndStake } from '../../card/figures/MyBetStatus';
import { MyBetWinAmount } from '../../card/figures/MyBetWinAmount';
import { useCardText } from '../../card/useCardText';
import { MY_BET_MODAL_KEYS } from '../../model/betModals';
import { getCashoutOfferAmount } from '../../model/figures';
import { useBet } from '../../model/MyBetItemProps';
import { QuestionContent } from '../question/QuestionContent';
import { useTargetGuard } from '../question/useTargetGuard';
import { AutoCashoutCard } from './AutoCashoutCard';
import { useTargetForm } from './AutoCashoutFormProvider';
import { AUTO_CASHOUT_MODAL_STEP_KEYS as STEPS } from './stepKeys';
import { TargetField } from './TargetField';

/** The first step: the amount at which the operator cashes the bet out by itself. */
export function AutoCashoutModal() {
  const { t } = useRazoruzuTranslation();
  const { goTo } = useStepper();
  // True when the typed amount differs from the stored target. A bet without a target counts as 0,
  // so an untouched empty field is not an edit.
  const { isEdited } = useTargetForm();
  const close = useCloseModal();
  // Read once: the question whether to switch it off comes to lie above this modal.
  const [isOverDetails] = useState(
    () => previousModalKeySelector(useModalsStore.getState()) === MY_BET_MODAL_KEYS.DETAILS,
  );
  // Has to be the very guard that `TargetField` gets: it shows the field's request as running and
  // here blocks the ways out meanwhile.
  const guard = useTargetGuard();
  // With a stored target of 15, leaving at 20 goes to the exit question, while leaving after
  // typing 15 again closes at once. The close control and the back arrow share this path.
  const leave = guard.leaveBy(() => (isEdited ? goTo(STEPS.AUTO_CASHOUT_EXIT) : close()));

  return (
    <Modal
      header={t('sb_myBets:autoCashout.modals.autoCashout.header')}
      isClosable={!guard.isHeld}
      onClose={leave}
      onBack={isOverDetails && !guard.isHeld ? leave : undefined}
      content={
        <QuestionContent
          text={t('sb_myBets:autoCashout.modals.autoCashout.description')}
          notice={guard.notice}
        >
          <Button
            variant="link"
            className="self-center"
            icon={<InfoCircle width={16} height={16} color={Colors.brandYellow} />}
            iconPosition="start"
            testID="how-auto-cashout-work-button"
            onPress={() => goTo(STEPS.HOW_AUTO_CASHOUT_WORK)}
          >
            {t('sb_myBets:autoCashout.modals.autoCashout.howAutoCashoutWorkButton')}
          </Button>
          <AutoCashoutSummaryBox />
        </QuestionContent>
      }
      actionButtons={
        <>
          <TargetField guard={guard} />
          <AutoCashoutCard isExplained />
        </>
      }
    />
  );
}

/**
 * Puts the stake, the present offer and the possible win side by side, for comparison with the
 * amount being typed. The row wraps, so long figures move to a new line.
 */
function AutoCashoutSummaryBox() {
  return (
    <Box
      testID="auto-cashout-summary-box"
      className="flex-row flex-wrap items-end justify-between gap-2 rounded-sm bg-base-400 p-2"
    >
      <MyBetItemStatusAndStake />
      <CurrentCashoutAmount />
      <MyBetWinAmount />
    </Box>
  );
}

/**
 * Shows the offer live, as it follows the bet in the store. It changes while the customer is
 * typing, which is why the field judges the amount anew at the press.
 */
function CurrentCashoutAmount() {
  const { t } = useRazoruzuTranslation();
  const text = useCardText();
  // Null means that there is no offer at present and gives a text in place of an amount.
  const offer = useBet(getCashoutOfferAmount);

  return (
    <Box className="ml-auto items-center gap-0.5">
      <Text style={text.muted}>
        {t('sb_myBets:autoCashout.modals.autoCashout.currentCashoutLabel')}
      </Text>
      <Text style={text.strong} testID="current-cashout-amount">
        {offer === null ? (
          t('sb_myBets:autoCashout.modals.autoCashout.currentCashoutNotAvailable')
        ) : (
          <MyBetAmount value={offer} />
        )}
      </Text>
    </Box>
  );
}
