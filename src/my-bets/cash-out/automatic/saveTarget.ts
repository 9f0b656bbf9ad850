import { translate } from '@/app/i18n';
import { getRefusalText, moveMoney, tellMoneyTrouble, type Outcome } from '@/app/money';
import { findBetModals, MY_BET_MODAL_KEYS, removeBetModals } from '../../model/betModals';
import { setAutoCashoutConfig, setNeedsRefetch } from '../../model/store';
import { targetRequestOf } from '../requestKeys';
import { getTarget } from '../rules';
import { sendAutoCashout } from '../sendCashout';
import { sendForBet } from '../sendForBet';

const SAVED: Outcome<undefined> = { status: 'done', answer: undefined };

/** Sets the target, or with null takes it away, and then closes the modal that does that. */
export function saveTarget(myBetId: string, target: number | null, onSaved?: () => void) {
  const { AUTO_CASHOUT, TURN_OFF_AUTO_CASHOUT } = MY_BET_MODAL_KEYS;
  const request = targetRequestOf(myBetId);
  const ownModal = [target === null ? TURN_OFF_AUTO_CASHOUT : AUTO_CASHOUT];

  function tell(outcome: Outcome<undefined>) {
    if (outcome.status === 'done') {
      setAutoCashoutConfig(myBetId, target);
      onSaved?.();
      return removeBetModals(myBetId, ownModal);
    }
    if (outcome.status === 'refused') {
      const text = getRefusalText(outcome.reason);
      return tellMoneyTrouble(request, 'error', text ?? translate('sb_myBets:autoCashout.refused'));
    }
    // If a modal about this bet is open, it shows this itself.
    if (findBetModals(myBetId, ownModal).length === 0)
      tellMoneyTrouble(request, 'warning', translate('sb_myBets:autoCashout.unknown'));
    setNeedsRefetch(true);
  }

  return moveMoney(request, {
    send: () =>
      sendForBet({
        myBetId,
        async send() {
          await sendAutoCashout(myBetId, target);
          return SAVED;
        },
        judge(slip, failure) {
          if (failure?.status === 'refused') return failure;
          return failure && getTarget(slip) === target ? SAVED : undefined;
        },
      }),
    onOutcome: tell,
  });
}
