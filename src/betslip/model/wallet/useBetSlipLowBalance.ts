import { isSignedInSelector, useAuthStore } from '@/app/auth';
import {
  balancesSelector,
  isBalancesLoadingSelector,
  useBalanceStore,
  useBalanceStoreWithEq,
} from '@/session/balance';
import type { Typed } from '../placing/typed';
import { useBetSlipStore } from '../slip/store';
import { useIsFreebetMissing } from './activeFreebet';
import { isLowBalance } from './lowBalance';
import { betSlipIsFreeBetSelector, betSlipLowBalanceSelector } from './selectors';

/** Nothing is low while the balances are unknown. */
export function useBetSlipLowBalance(typed?: Typed) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isLoading = useBalanceStore(isBalancesLoadingSelector);
  const balances = useBalanceStoreWithEq(balancesSelector);
  const isLow = useBetSlipStore((slip) =>
    isLowBalance(betSlipLowBalanceSelector(slip, typed), balances),
  );
  return isSignedIn && !isLoading && isLow;
}

/** What the chosen free bet is worth, if that is less than the stake. No deposit helps then. */
export function useWorthOfSmallFreebet(typed?: Typed) {
  const isFreeBet = useBetSlipStore(betSlipIsFreeBetSelector);
  const { freebetBalance } = useBalanceStoreWithEq(balancesSelector);
  return useBetSlipLowBalance(typed) && isFreeBet ? freebetBalance : null;
}

/** Whether the money that would pay has not been heard of yet. */
export function useIsWalletUnknown() {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isLoading = useBalanceStore(isBalancesLoadingSelector);
  const isFreebetMissing = useIsFreebetMissing();
  return isSignedIn && (isLoading || isFreebetMissing);
}
