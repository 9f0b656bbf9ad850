import { z } from 'zod';
import type { Outcome } from '@/app/money';
import { openSurvey, SURVEYS } from '@/surveys';
import type { StatusLook } from '../status/PaymentStatusView';
import type { PaymentView } from '../status/paymentView';

/** What is remembered of a withdrawal once the platform has let it begin. */
const WithdrawalMemo = z.object({
  amount: z.number(),
  /** It has gone through, but its customer may not have read that. */
  isDone: z.boolean().optional(),
});
export type WithdrawalMemo = z.infer<typeof WithdrawalMemo>;

/** As far as it was known when the app or the session ended. */
export const outcomeOf = (memo: unknown): Outcome =>
  WithdrawalMemo.safeParse(memo).data?.isDone
    ? { status: 'done', answer: undefined }
    : { status: 'unknown' };

const LOOKS: Record<'running' | 'done' | 'refused' | 'unknown', StatusLook> = {
  running: {
    type: 'pending',
    title: 'vm_common:account.balance.withdraw.pending.title',
    subtitle: 'vm_common:account.balance.withdraw.pending.subtitle',
    testID: 'deposit-status',
  },
  done: {
    type: 'success',
    title: 'vm_common:account.balance.withdraw.success.title',
    subtitle: 'vm_common:account.balance.withdraw.success.subtitle',
    actionText: 'vm_common:account.balance.withdraw.success.action',
    testID: 'deposit-status',
  },
  refused: {
    type: 'error',
    title: 'vm_common:account.balance.withdraw.refused.title',
    subtitle: 'vm_common:account.balance.withdraw.refused.subtitle',
    testID: 'deposit-status',
  },
  unknown: {
    type: 'error',
    title: 'vm_common:account.balance.withdraw.error.title',
    subtitle: 'vm_common:account.balance.withdraw.error.subtitle',
    testID: 'deposit-status',
  },
};

export const WITHDRAWAL: PaymentView = {
  key: 'withdrawal',
  modalKey: 'WithdrawalStatus',
  title: 'vm_core:core.navigation.withdraw',
  // Before it has a memo, toasts and questions say all.
  getLook({ status, memo }) {
    const withdrawal = WithdrawalMemo.safeParse(memo).data;
    if (!withdrawal || status === 'idle') return undefined;
    return LOOKS[withdrawal.isDone ? 'done' : status];
  },
  onSuccessSeen: () => openSurvey(SURVEYS.WITHDRAW),
};
