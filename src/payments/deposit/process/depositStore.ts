import { tokenSelector, useAuthStore } from '@/app/auth';
import { createStore } from '@/kit/state';
import type { PaymentStatus } from '../../exchange/schemas';

/** The transfer has begun, and the platform is asked how it stands. */
export interface FollowedDeposit {
  step: 'followed';
  transactionId: string;
  /** The customer pays in the bank's app. */
  isBlik: boolean;
  status: PaymentStatus;
}

/** How far the customer's deposit has come. There is one at a time. */
export type Deposit =
  | { step: 'none' }
  | { step: 'starting' }
  /** The provider's page is open, or about to be, and nothing is paid yet. */
  | { step: 'at-provider'; transactionId: string; address: string }
  | FollowedDeposit;

// Outside the screen: it may be left, or opened anew, before the deposit has ended.
export const useDepositStore = createStore<{ deposit: Deposit }>(() => ({
  deposit: { step: 'none' },
}));
// The next customer starts with none.
useAuthStore.subscribe(tokenSelector, () => setDeposit({ step: 'none' }));

export const getDeposit = () => useDepositStore.getState().deposit;
export const setDeposit = (deposit: Deposit) => useDepositStore.setState({ deposit });

/** Until this is over, no other deposit may begin. */
export const isDepositRunning = (deposit: Deposit) =>
  deposit.step === 'followed' ? deposit.status === 'PENDING' : deposit.step !== 'none';

/** The customer has seen how it ended. While it runs it is followed on. */
export function dismissDeposit() {
  if (!isDepositRunning(getDeposit())) setDeposit({ step: 'none' });
}

export function leaveProvider() {
  if (getDeposit().step === 'at-provider') setDeposit({ step: 'none' });
}

export const isDepositRunningSelector = (state: { deposit: Deposit }) =>
  isDepositRunning(state.deposit);
