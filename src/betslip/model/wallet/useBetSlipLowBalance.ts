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

/** What has not been heard yet of the money that would pay. The place button rests until then. */
export function useAwaitedFunds(): 'balance' | 'freebet' | null {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isLoading = useBalanceStore(isBalancesLoadingSelector);
  const isFreebetMissing = useIsFreebetMissing();
  if (!isSignedIn) return null;
  if (isLoading) return 'balance';
  return isFreebetMissing ? 'freebet' : null;
}
