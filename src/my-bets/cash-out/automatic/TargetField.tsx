/*
 * Holds the amount field and the button that acts on it. `judgeTarget` sorts the amount into a
 * verdict, and the verdict alone decides whether the button is enabled and what a press does. It
 * is worked out twice: on rendering for the look, and again at the press for the deed.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useStepper } from '@/kit/steps';
import { Box, Button } from '@/kit/ui';
import { AmountInput } from '@/ui/amount-input';
import { FormHelperText } from '@/ui/form-kit';
import { getWinAmount } from '../../model/figures';
import { useBet, useMyBetItemProps } from '../../model/MyBetItemProps';
import { getMyBet } from '../../model/store';
import type { RequestGuard } from '../question/useRequestGuard';
import { getTarget, judgeTarget, type TargetVerdict } from '../rules';
import { useTargetForm } from './AutoCashoutFormProvider';
import { saveTarget } from './saveTarget';
import { AUTO_CASHOUT_MODAL_STEP_KEYS as STEPS } from './stepKeys';

export function TargetField({ guard }: { guard: RequestGuard }) {
  const { t } = useRazoruzuTranslation();
  const { myBetId } = useMyBetItemProps();
  const { goTo } = useStepper();
  // Text that gives no number is stored as 0, and 0 is drawn as an empty field. A typed 12.5 is
  // handed back to the input as 12.50.
  const { amount, setAmount, readAmount } = useTargetForm();
  const verdict = useBet((slip) => judgeTarget(slip, amount));
  const hasTarget = useBet(getTarget) !== null;
  const winAmount = useBet(getWinAmount);

  // A verdict without an entry disables the button, as `above-win` does, so a new verdict does
  // nothing until it is added here.
  const actions: Partial<Record<TargetVerdict, (typed: number) => unknown>> = {
    reached: () => goTo(STEPS.CASHOUT_NOW),
    // Only a first target is saved at once. Replacing one, or cashing out now, has a step of its
    // own that asks first.
    first: (typed) => saveTarget(myBetId, typed),
    change: () => goTo(STEPS.CHANGE_AUTO_CASHOUT),
  };

  /** Goes by what was typed last, and by the bet as it is now. */
  function act() {
    // Read from the store and not from the last render: the offer may have reached the amount
    // since, and then the press must lead to the immediate cash-out. If the bet is gone, nothing
    // happens.
    const slip = getMyBet(myBetId);
    const typed = readAmount();
    if (slip) actions[judgeTarget(slip, typed)]?.(typed);
  }

  return (
    <>
      <Box className="flex-row gap-2">
        <Box className="flex-3">
          <AmountInput
            isBottomSheet
            size="big"
            label={t('sb_base:amount')}
            isError={verdict === 'above-win'}
            value={amount ? amount.toFixed(2) : ''}
            onChangeText={(text) => setAmount(Number(text) || 0)}
          />
        </Box>
        <Button
          size="big"
          variant="success"
          className="flex-2 px-2"
          testID="auto-cashout-action-button"
          disabled={!(verdict in actions)}
          loading={guard.isRunning}
          onPress={guard.answerBy(act)}
        >
          {hasTarget
            ? t('sb_myBets:autoCashout.modals.autoCashout.changeAmountButton')
            : t('sb_myBets:autoCashout.modals.autoCashout.enableAutoCashOutButton')}
        </Button>
      </Box>
      {verdict === 'above-win' && (
        <FormHelperText
          testID="auto-cashout-error-message"
          message={t('sb_myBets:autoCashout.modals.autoCashout.maxCashoutAmountErrorMessage', {
            maxAutoCashoutAmount: getCurrencyFormat(winAmount),
            currency: CURRENCY.PLN,
          })}
        />
      )}
    </>
  );
}
