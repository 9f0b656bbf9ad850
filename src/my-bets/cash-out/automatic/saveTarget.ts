import { MY_BET_MODAL_KEYS, removeBetModals } from '../../model/betModals';
import { setAutoCashoutConfig } from '../../model/store';
import { sendAutoCashout } from '../api';
import { requestOnce } from '../runningRequests';

/** Sets the target, or with null takes it away, and then closes the modal that does that. */
export function saveTarget(myBetId: string, target: number | null, onSaved?: () => void) {
  const { AUTO_CASHOUT, TURN_OFF_AUTO_CASHOUT } = MY_BET_MODAL_KEYS;

  return requestOnce(
    'target',
    myBetId,
    () => sendAutoCashout(myBetId, target),
    () => {
      setAutoCashoutConfig(myBetId, target);
      onSaved?.();
      removeBetModals(myBetId, [target === null ? TURN_OFF_AUTO_CASHOUT : AUTO_CASHOUT]);
    },
  );
}
