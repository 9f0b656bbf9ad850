import { useEffect } from 'react';
import { READING_MS } from '@/app/money';
import { startPause } from '@/kit/doubleTap';
import { createStore } from '@/kit/state';
import { betSlipIsEmptySelector } from '../selections/selectors';
import { useBetSlipStore } from '../slip/store';
import { WalletType } from '../vocabulary';
import { effectiveWallet } from './selectors';

/** What the customer takes to pay for this slip. Of a new slip they have seen nothing yet. */
const useReadWalletStore = createStore<{ wallet: WalletType | null }>(() => ({ wallet: null }));

/** Also for the customer's own choice, which they need not read. */
export const markWalletRead = () =>
  useReadWalletStore.setState({ wallet: effectiveWallet(useBetSlipStore.getState()) });

// A saved choice was made before the restart.
if (effectiveWallet(useBetSlipStore.getState()) !== WalletType.REAL_MONEY) markWalletRead();
useBetSlipStore.subscribe(betSlipIsEmptySelector, (isEmpty) => {
  if (isEmpty) useReadWalletStore.setState({ wallet: null });
});

/**
 * For the view that says which wallet pays. After one has come to pay by itself, a press there would
 * still be meant for the one before.
 */
export function useIsWalletUnread() {
  const { wallet: read } = useReadWalletStore();
  const wallet = useBetSlipStore(effectiveWallet);
  useEffect(() => {
    if (wallet === read) return undefined;
    return startPause(READING_MS, markWalletRead);
  }, [wallet, read]);
  return read !== null && wallet !== read;
}
