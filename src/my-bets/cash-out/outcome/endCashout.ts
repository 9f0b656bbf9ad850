import { translate } from '@/app/i18n';
import { tellMoneyTrouble } from '@/app/money';
import { MY_BET_MODAL_KEYS, removeBetModals } from '../../model/betModals';
import type { MyBetSlip } from '../../model/schemas';
import { removeMyBetItem, setNeedsRefetch } from '../../model/store';
import { cashoutRequestOf } from '../requestKeys';
import { explainRefusal } from '../rules';

/** Shows the customer the amount that was paid. */
export type ShowPaid = (paid: number) => void;

export function endPaidBet(myBetId: string, paid: number, showPaid: ShowPaid) {
  showPaid(paid);
  removeBetModals(myBetId, Object.values(MY_BET_MODAL_KEYS));
  removeMyBetItem(myBetId);
  setNeedsRefetch(true);
}

/**
 * Nothing was paid, and the bet goes on, unless it has ended in another way. Without the amount that
 * was asked for it is found out later, when the customer may be cashing out another bet.
 */
export function tellUnpaid(myBetId: string, slip: MyBetSlip | undefined, askedAmount?: string) {
  const number = askedAmount === undefined && slip?.validationNumber;
  tellMoneyTrouble(
    cashoutRequestOf(myBetId),
    'error',
    // It names no amount: the offer moves on while it is read.
    translate(`sb_myBets:cashoutRefused.${explainRefusal(slip, askedAmount)}`),
    number ? { title: `${translate('sb_myBets:bet')} ${number}` } : undefined,
  );
}
