import { isSignedInSelector, useAuthStore } from '@/app/auth';
import {
  balancesSelector,
  isBalancesLoadingSelector,
  useBalanceStore,
  useBalanceStoreWithEq,
} from '@/session/balance';
import { useBetSlipStore } from '../slip/store';
import { isLowBalance } from './lowBalance';
import { betSlipLowBalanceSelector } from './selectors';

/** Nothing is low while the balances are unknown. */
export function useBetSlipLowBalance() {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isLoading = useBalanceStore(isBalancesLoadingSelector);
  const balances = useBalanceStoreWithEq(balancesSelector);
  const isLow = useBetSlipStore((slip) => isLowBalance(betSlipLowBalanceSelector(slip), balances));
  return isSignedIn && !isLoading && isLow;
}
