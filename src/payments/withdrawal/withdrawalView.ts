import { openSurvey, SURVEYS } from '@/surveys';
import type { StatusLook } from '../status/PaymentStatusView';
import type { PaymentView } from '../status/paymentView';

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
  // It has a memo once the platform has let it begin. Before that, toasts and questions say all.
  getLook: ({ status, memo }) =>
    memo === undefined || status === 'idle' ? undefined : LOOKS[status],
  onSuccessSeen: () => openSurvey(SURVEYS.WITHDRAW),
};
