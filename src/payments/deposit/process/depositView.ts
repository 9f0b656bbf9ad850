import { z } from 'zod';
import { ConfirmBlik } from '@/ui/icons';
import type { StatusLook } from '../../status/PaymentStatusView';
import type { PaymentView } from '../../status/paymentView';
import { getMethod } from '../methods';

/** What is remembered of a deposit from the moment when money may move. */
export const DepositMemo = z.object({
  /** The code of the way to pay, if the app has begun it. */
  method: z.string().optional(),
  /** By which the platform tells how it stands. Until its answer there is none. */
  transactionId: z.string().optional(),
  /**
   * The customer has done their part, and waits. Whoever is on the provider's page, or has left it
   * by themselves, has perhaps paid nothing: only a success is news to them.
   */
  isAwaited: z.boolean(),
  /** Only a link says that there is one, and anybody can write a link. */
  isUnproven: z.boolean().optional(),
});
export type DepositMemo = z.infer<typeof DepositMemo>;

/** The platform has taken it on. */
export const BegunDeposit = DepositMemo.required({ transactionId: true });
export type BegunDeposit = z.infer<typeof BegunDeposit>;

export const DEPOSIT_LOOKS: Record<
  'running' | 'blik' | 'done' | 'refused' | 'unknown',
  StatusLook
> = {
  running: {
    type: 'pending',
    title: 'vm_common:account.balance.deposit.pending.title',
    subtitle: 'vm_common:account.balance.deposit.pending.subtitle',
    testID: 'deposit-status',
  },
  blik: {
    type: 'pending',
    customIcon: ConfirmBlik,
    title: 'vm_common:account.balance.deposit.confirm_blik.title',
    subtitle: 'vm_common:account.balance.deposit.confirm_blik.subtitle',
    testID: 'deposit-status',
  },
  done: {
    type: 'success',
    title: 'vm_common:account.balance.deposit.success.title',
    subtitle: 'vm_common:account.balance.deposit.success.subtitle',
    actionText: 'vm_common:account.balance.deposit.success.action',
    testID: 'go-to-popular-page-button',
  },
  refused: {
    type: 'error',
    title: 'vm_common:account.balance.deposit.refused.title',
    subtitle: 'vm_common:account.balance.deposit.refused.subtitle',
    testID: 'deposit-status',
  },
  unknown: {
    type: 'error',
    title: 'vm_common:account.balance.deposit.error.title',
    subtitle: 'vm_common:account.balance.deposit.error.subtitle',
    testID: 'deposit-status',
  },
};

export const DEPOSIT: PaymentView = {
  key: 'deposit',
  modalKey: 'depositStatus',
  title: 'vm_core:core.navigation.deposit',
  getLook({ status, memo }) {
    const deposit = DepositMemo.safeParse(memo).data;
    const hasNews = status !== 'idle' && (deposit?.isAwaited || status === 'unknown');
    if (!deposit || !hasNews) return undefined;
    const isConfirmedInBank = getMethod(deposit.method).codeLength !== undefined;
    return DEPOSIT_LOOKS[status === 'running' && isConfirmedInBank ? 'blik' : status];
  },
};
