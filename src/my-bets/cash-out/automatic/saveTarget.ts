/*
 * Sends a new target for a bet, or its removal, and sees the outcome through to the store, the
 * modals and the messages. The inner `send` finds out how the request ended and updates the store
 * only on success; `tell` then deals with the customer. `moveMoney` ties both to the request's
 * key.
 */
import { translate } from '@/app/i18n';
import {
  getRefusalText,
  moveMoney,
  type Outcome,
  tellMoneySuccess,
  tellMoneyTrouble,
} from '@/app/money';
import { TrackingManager } from '@/app/tracking/events';
import { findBetModals, MY_BET_MODAL_KEYS, removeBetModals } from '../../model/betModals';
import { getMyBet, setAutoCashoutConfig, setNeedsRefetch } from '../../model/store';
import { targetRequestOf } from '../requestKeys';
import { getTarget } from '../rules';
import { sendAutoCashout } from '../sendCashout';
import { sendForBet } from '../sendForBet';

const SAVED: Outcome<undefined> = { status: 'done', answer: undefined };

/** Sets the target, or with null takes it away, and then closes the modal that does that. */
export function saveTarget(myBetId: string, target: number | null) {
  const { AUTO_CASHOUT, TURN_OFF_AUTO_CASHOUT } = MY_BET_MODAL_KEYS;
  const request = targetRequestOf(myBetId);
  // Only the modal that asked is closed: switching off leaves the target's modal beneath it open.
  const ownModal = [target === null ? TURN_OFF_AUTO_CASHOUT : AUTO_CASHOUT];
  const slip = getMyBet(myBetId);
  // Read before sending, as success overwrites the stored target.
  const hadTarget = slip !== undefined && getTarget(slip) !== null;

  async function send() {
    const outcome = await sendForBet({
      myBetId,
      async send() {
        await sendAutoCashout(myBetId, target);
        return SAVED;
      },
      judge(slip, failure) {
        if (failure?.status === 'refused') return failure;
        // The bet is evidence only after a failure. If 15.01 was sent and the answer got lost, a
        // bet that now carries 15.01 proves that it was saved.
        return failure && getTarget(slip) === target ? SAVED : undefined;
      },
    });
    if (outcome.status === 'done') {
      setAutoCashoutConfig(myBetId, target);
      // Counts a first target only, neither a change nor a removal.
      if (!hadTarget && target !== null) TrackingManager.logAutoCashoutEnabled();
    }
    return outcome;
  }

  function tell(outcome: Outcome<undefined>) {
    // Has to be looked up before `removeBetModals`, which would leave nothing to find.
    const isModalOpen = findBetModals(myBetId, ownModal).length > 0;
    if (outcome.status === 'done') {
      removeBetModals(myBetId, ownModal);
      const isChange = hadTarget && target !== null;
      // To whoever sees the modal close, that says enough of anything but a new amount.
      if (isModalOpen && !isChange) return;
      const text = target === null ? 'switchedOff' : 'savedAutoCashoutAmountMessage';
      return tellMoneySuccess(request, translate(`sb_myBets:autoCashout.${text}`));
    }
    if (outcome.status === 'refused') {
      const text = getRefusalText(outcome.reason);
      return tellMoneyTrouble(request, 'error', text ?? translate('sb_myBets:autoCashout.refused'));
    }
    // An open modal shows this itself.
    if (!isModalOpen)
      tellMoneyTrouble(request, 'warning', translate('sb_myBets:autoCashout.unknown'));
    // Reached only when the outcome is unknown, so the list is loaded anew to learn the real
    // target.
    setNeedsRefetch(true);
  }

  return moveMoney(request, { send, onOutcome: tell });
}
