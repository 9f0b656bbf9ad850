import { ConfirmBlik } from '@/ui/icons';
import type { StatusLook } from '../../status/PaymentStatusView';
import type { FollowedDeposit } from '../process/depositStore';

const LOOKS: Record<FollowedDeposit['status'] | 'BLIK', StatusLook> = {
  SUCCESS: {
    type: 'success',
    title: 'vm_common:account.balance.deposit.success.title',
    subtitle: 'vm_common:account.balance.deposit.success.subtitle',
    actionText: 'vm_common:account.balance.deposit.success.action',
    testID: 'go-to-popular-page-button',
  },
  ERROR: {
    type: 'error',
    title: 'vm_common:account.balance.deposit.error.title',
    subtitle: 'vm_common:account.balance.deposit.error.subtitle',
    testID: 'deposit-status',
  },
  PENDING: {
    type: 'pending',
    title: 'vm_common:account.balance.deposit.pending.title',
    subtitle: 'vm_common:account.balance.deposit.pending.subtitle',
    testID: 'deposit-status',
  },
  BLIK: {
    type: 'pending',
    customIcon: ConfirmBlik,
    title: 'vm_common:account.balance.deposit.confirm_blik.title',
    subtitle: 'vm_common:account.balance.deposit.confirm_blik.subtitle',
    testID: 'deposit-status',
  },
};

export const lookOfDeposit = ({ status, isBlik }: FollowedDeposit): StatusLook =>
  LOOKS[isBlik && status === 'PENDING' ? 'BLIK' : status];
