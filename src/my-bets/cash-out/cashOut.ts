import { MY_BET_MODAL_KEYS, removeBetModals } from '../model/betModals';
import { getMyBet, removeMyBetItem, setNeedsRefetch } from '../model/store';
import { sendCashout } from './api';
import { getCashoutBody } from './rules';
import { requestOnce } from './runningRequests';

/** Asks for the offer that the store holds now. What follows needs no modal to be open still. */
export async function cashOut(
  myBetId: string,
  acceptChanges: boolean,
  showSuccess: (paid: number) => void,
) {
  const slip = getMyBet(myBetId);
  const body = slip && getCashoutBody(slip, acceptChanges);
  if (!body) return;

  await requestOnce(
    'cashout',
    myBetId,
    () => sendCashout(body),
    (paid) => {
      if (paid === null) return;
      showSuccess(paid);
      removeBetModals(myBetId, Object.values(MY_BET_MODAL_KEYS));
      removeMyBetItem(myBetId);
      setNeedsRefetch(true);
    },
  );
}
