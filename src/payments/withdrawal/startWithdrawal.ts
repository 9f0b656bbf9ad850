import { readAmount } from '@/account';
import { openSession, type Session } from '@/app/account';
import { TrackingManager } from '@/app/tracking/events';
import { openSurvey, SURVEYS } from '@/surveys';
import { exchange } from '../exchange/exchange';
import type { PaymentProcess, PaymentStatus } from '../exchange/schemas';
import { showPaymentFailure } from '../exchange/showPaymentFailure';
import { showStatusSheet } from '../status/showStatusSheet';
import { askAboutOffers } from './askAboutOffers';
import type { BankAccount } from './useBankAccount';
import { getWithdrawalErrorCodes } from './withdrawalErrors';
import type { WithdrawalValues } from './withdrawalForm';
import { WITHDRAWAL_LOOKS } from './withdrawalLooks';
import { setWithdrawal, useWithdrawalStore } from './withdrawalStore';

interface WithdrawalOrder extends WithdrawalValues {
  bank: BankAccount | undefined;
}

/** Sends one withdrawal, unless another is under way, and tells how it ended. */
export async function startWithdrawal(order: WithdrawalOrder): Promise<void> {
  if (useWithdrawalStore.getState().isRunning) return;
  setWithdrawal({ isRunning: true, status: undefined });
  const session = openSession();
  await withdraw(order, session);
  if (session.isCurrent()) setWithdrawal({ isRunning: false });
}

async function withdraw(order: WithdrawalOrder, session: Session): Promise<void> {
  const { selectedProvider, amount, bank } = order;
  const { client, isCurrent } = session;
  let isAccepted = false;

  const outcome = await exchange(
    {
      providerId: selectedProvider?.providerId,
      amount: readAmount(amount) ?? 0,
      extras: { bank },
    },
    {
      client,
      ask: async (refusal) =>
        isCurrent() && askAboutOffers(refusal, () => withdraw(order, session)),
      onAccepted() {
        isAccepted = true;
        if (isCurrent()) showStatus('PENDING');
      },
    },
  );
  if (!isCurrent() || outcome.type === 'quiet') return;

  if (isAccepted) showStatus(outcome.type === 'done' ? 'SUCCESS' : 'ERROR');
  if (outcome.type === 'done') onWithdrawn(outcome.payment);
  if (outcome.type === 'failed') showPaymentFailure('withdrawal', outcome, getWithdrawalErrorCodes);
}

function showStatus(status: PaymentStatus) {
  setWithdrawal({ status });
  showStatusSheet('WithdrawalStatus', {
    title: 'vm_core:core.navigation.withdraw',
    look: WITHDRAWAL_LOOKS[status],
  });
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
