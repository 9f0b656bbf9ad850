import type { PaymentStatus } from '../exchange/schemas';
import type { StatusLook } from '../status/PaymentStatusView';

export const WITHDRAWAL_LOOKS: Record<PaymentStatus, StatusLook> = {
  SUCCESS: {
    type: 'success',
    title: 'vm_common:account.balance.withdraw.success.title',
    subtitle: 'vm_common:account.balance.withdraw.success.subtitle',
    actionText: 'vm_common:account.balance.withdraw.success.action',
    testID: 'deposit-status',
  },
  ERROR: {
    type: 'error',
    title: 'vm_common:account.balance.withdraw.error.title',
    subtitle: 'vm_common:account.balance.withdraw.error.subtitle',
    testID: 'deposit-status',
  },
  PENDING: {
    type: 'pending',
    title: 'vm_common:account.balance.withdraw.pending.title',
    subtitle: 'vm_common:account.balance.withdraw.pending.subtitle',
    testID: 'deposit-status',
  },
};
