import { tokenSelector, useAuthStore } from '@/app/auth';
import { createStore } from '@/kit/state';
import type { PaymentStatus } from '../exchange/schemas';

interface WithdrawalState {
  /** Until this is over, no other withdrawal may begin. */
  isRunning: boolean;
  /** Of the last withdrawal that the platform has let begin. */
  status?: PaymentStatus;
}

// Outside the screen: it may be left, or opened anew, before the withdrawal has ended.
export const useWithdrawalStore = createStore<WithdrawalState>(() => ({ isRunning: false }));
// The next customer starts with none.
useAuthStore.subscribe(tokenSelector, () => setWithdrawal({ isRunning: false, status: undefined }));

export const setWithdrawal = (change: Partial<WithdrawalState>) =>
  useWithdrawalStore.setState(change);

/** The customer has seen how it ended. */
export function dismissWithdrawal() {
  if (!useWithdrawalStore.getState().isRunning) setWithdrawal({ status: undefined });
}
