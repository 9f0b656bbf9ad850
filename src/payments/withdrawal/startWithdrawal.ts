/*
 * Runs a withdrawal from the submitted values to the message about its end. `moveMoney` calls
 * `send`, which exchanges the order and may repeat it after the customer has given up offers, then
 * `onOutcome` tells the result.
 */
import { readAmount } from '@/account';
import { openSession } from '@/app/account';
import { moveMoney } from '@/app/money';
import { TrackingManager } from '@/app/tracking/events';
import { exchange, UnexplainedRefusal } from '../exchange/exchange';
import type { PaymentProcess } from '../exchange/schemas';
import { showStatus } from '../status/showStatus';
import { tellPaymentFailure } from '../status/tellPaymentFailure';
import { findOffersInTheWay, giveUpOffers } from './offersInTheWay';
import type { BankAccount } from './useBankAccount';
import { getWithdrawalErrorCodes } from './withdrawalErrors';
import type { WithdrawalValues } from './withdrawalForm';
import { WITHDRAWAL, type WithdrawalMemo } from './withdrawalView';

interface WithdrawalOrder extends WithdrawalValues {
  bank: BankAccount;
}

/** Sends one withdrawal, unless another is under way, and tells how it ended. */
export function startWithdrawal({ selectedProvider, amount, bank }: WithdrawalOrder) {
  const { client } = openSession();
  // Built once, outside the loop, so that a repetition sends the same amount that the question
  // named.
  const order = {
    providerId: selectedProvider?.providerId,
    amount: readAmount(amount) ?? 0,
    extras: { bank },
  };

  return moveMoney<PaymentProcess>(WITHDRAWAL.key, {
    async send(remember: (memo: WithdrawalMemo) => void) {
      // The memo is stored first, because `showStatus` builds its look from what is kept under the
      // key.
      function onAccepted() {
        remember({ amount: order.amount });
        showStatus(WITHDRAWAL);
      }
      // Only a refusal over offers that were then given up leads to another round; any other
      // outcome returns at once.
      for (;;) {
        const outcome = await exchange(order, { client, onAccepted });
        if (outcome.status === 'done') {
          remember({ amount: order.amount, isDone: true });
          track(outcome.answer);
        }
        const offers = outcome.status === 'refused' && findOffersInTheWay(outcome.error);
        if (!offers) return outcome;
        // This refusal carries no `error`, so `tellPaymentFailure` stops after `showStatus` and
        // adds no message.
        if (!(await giveUpOffers(offers, order.amount)))
          return { status: 'refused', reason: 'other' };
      }
    },
    onOutcome(outcome) {
      // A success and an `UnexplainedRefusal` get the status alone.
      const isExplained =
        outcome.status !== 'done' && !(outcome.error instanceof UnexplainedRefusal);
      if (isExplained) return tellPaymentFailure(WITHDRAWAL, outcome, getWithdrawalErrorCodes);
      showStatus(WITHDRAWAL);
    },
  });
}

/**
 * A missing amount is logged as an empty string, where `String(undefined)` would give the word
 * "undefined".
 */
function track({ transactionAmount, transactionCurrency = '' }: PaymentProcess) {
  TrackingManager.logWithdrawal({
    currency: transactionCurrency,
    value: String(transactionAmount ?? ''),
  });
}
