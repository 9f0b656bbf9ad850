import { readAmount } from '@/account';
import { openSession } from '@/app/account';
import { moveMoney, type Outcome } from '@/app/money';
import { TrackingManager } from '@/app/tracking/events';
import { openSurvey, SURVEYS } from '@/surveys';
import { exchange, UnexplainedRefusal } from '../exchange/exchange';
import type { PaymentProcess } from '../exchange/schemas';
import { showPaymentFailure } from '../exchange/showPaymentFailure';
import { showStatusSheet } from '../status/showStatusSheet';
import { findOffersInTheWay, giveUpOffers } from './offersInTheWay';
import type { BankAccount } from './useBankAccount';
import { getWithdrawalErrorCodes } from './withdrawalErrors';
import type { WithdrawalValues } from './withdrawalForm';
import { WITHDRAWAL } from './withdrawalView';

interface WithdrawalOrder extends WithdrawalValues {
  bank: BankAccount | undefined;
}

/** Sends one withdrawal, unless another is under way, and tells how it ended. */
export function startWithdrawal({ selectedProvider, amount, bank }: WithdrawalOrder) {
  const { client } = openSession();
  const order = {
    providerId: selectedProvider?.providerId,
    amount: readAmount(amount) ?? 0,
    extras: { bank },
  };

  return moveMoney<PaymentProcess>(WITHDRAWAL.key, {
    async send(remember) {
      function onAccepted() {
        remember({ amount: order.amount });
        showStatusSheet(WITHDRAWAL);
      }
      for (;;) {
        const outcome = await exchange(order, { client, onAccepted });
        const offers = outcome.status === 'refused' && findOffersInTheWay(outcome.error);
        if (!offers) return outcome;
        if (!(await giveUpOffers(offers))) return { status: 'refused', reason: 'other' };
      }
    },
    onOutcome(outcome) {
      showStatusSheet(WITHDRAWAL);
      if (outcome.status === 'done') onWithdrawn(outcome.answer);
      else tellFailure(outcome);
    },
  });
}

function tellFailure(failure: Exclude<Outcome, { status: 'done' }>) {
  const { error } = failure;
  // The sheet has said all that is known.
  if (!error || error instanceof UnexplainedRefusal) return;
  showPaymentFailure('withdrawal', failure, getWithdrawalErrorCodes);
}

/** First the customer sees that it has worked, then they are asked how it was. */
const SURVEY_DELAY_MS = 1000;

function onWithdrawn({ transactionAmount, transactionCurrency = '' }: PaymentProcess) {
  TrackingManager.logWithdrawal({
    currency: transactionCurrency,
    value: String(transactionAmount ?? ''),
  });
  setTimeout(() => openSurvey(SURVEYS.WITHDRAW), SURVEY_DELAY_MS);
}
