import { translate } from '@/app/i18n';
import {
  getMoneyRequest,
  getRefusalText,
  moveMoney,
  tellMoneyTrouble,
  type Outcome,
} from '@/app/money';
import { findBetModals, MY_BET_MODAL_KEYS } from '../model/betModals';
import { getCashoutOfferAmount, getPaidCashout } from '../model/figures';
import type { MyBetSlip } from '../model/schemas';
import { getMyBet } from '../model/store';
import { endPaidBet, type ShowPaid, tellUnpaid } from './outcome/endCashout';
import { followCashout } from './outcome/followCashout';
import { cashoutRequestOf } from './requestKeys';
import type { CashoutBody } from './rules';
import { sendCashout } from './sendCashout';
import { sendForBet } from './sendForBet';

const { CASHOUT, AUTO_CASHOUT } = MY_BET_MODAL_KEYS;

/**
 * Cashes out at the offer that the customer has seen. The outcome is handled even if the modal has
 * been closed meanwhile.
 */
export function cashOut(body: CashoutBody, showPaid: ShowPaid) {
  const { entityId: myBetId } = body.betUid;
  const request = cashoutRequestOf(myBetId);
  const earlier = getMoneyRequest(request);

  function tell(outcome: Outcome<number>) {
    if (outcome.status === 'done') return endPaidBet(myBetId, outcome.answer, showPaid);
    if (outcome.status === 'refused') {
      const text = getRefusalText(outcome.reason);
      if (text) return tellMoneyTrouble(request, 'error', text);
      return tellUnpaid(myBetId, getMyBet(myBetId), body.cashoutAmount);
    }
    // If a modal about this bet is open, it shows this itself.
    if (findBetModals(myBetId, [CASHOUT, AUTO_CASHOUT]).length === 0)
      tellMoneyTrouble(request, 'warning', translate('sb_myBets:cashoutUnknown'));
    // Only once: for whoever has been away, `resumeCashouts` does it.
    followCashout(myBetId, showPaid);
  }

  return moveMoney(request, {
    memo: { sentAt: Date.now() },
    async send(remember): Promise<Outcome<number>> {
      const outcome = await sendForBet({
        myBetId,
        send: () => sendCashout(body),
        judge: (slip, failure) => judge(slip, body, failure),
      });
      if (earlier.status !== 'unknown' || outcome.status !== 'refused') return outcome;
      // A bet is paid once: this "no" may mean that the earlier request has been carried out.
      remember(earlier.memo);
      return { status: 'unknown' };
    },
    onOutcome: tell,
  });
}

/**
 * Reads the outcome from the bet. A refusal is shown together with the new offer, so it waits until
 * the socket has brought that.
 */
function judge(
  slip: MyBetSlip,
  { cashoutAmount }: CashoutBody,
  failure?: Outcome<number>,
): Outcome<number> | undefined {
  const paid = getPaidCashout(slip);
  if (paid !== null) return { status: 'done', answer: paid };
  const hasNews = getCashoutOfferAmount(slip) !== Number(cashoutAmount);
  return failure?.status === 'refused' && hasNews ? failure : undefined;
}
