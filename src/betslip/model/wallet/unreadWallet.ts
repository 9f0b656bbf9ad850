import { useEffect } from 'react';
import { READING_MS } from '@/app/money';
import { createStore } from '@/kit/state';
import { useBetSlipStore } from '../slip/store';
import type { WalletType } from '../vocabulary';
import { effectiveWallet } from './selectors';

/** The wallet that has come to pay by itself, until that can have been read. */
const useUnreadWalletStore = createStore<{ wallet: WalletType | null }>(() => ({ wallet: null }));

useBetSlipStore.subscribe(effectiveWallet, (wallet) => useUnreadWalletStore.setState({ wallet }));

/** Also for the customer's own choice, which they need not read. */
export const markWalletRead = () => useUnreadWalletStore.setState({ wallet: null });

/** For the view that says which wallet pays. A press there would still be meant for the one before. */
export function useIsWalletUnread() {
  const { wallet } = useUnreadWalletStore();
  useEffect(() => {
    if (!wallet) return undefined;
    const timer = setTimeout(markWalletRead, READING_MS);
    return () => clearTimeout(timer);
  }, [wallet]);
  return wallet !== null;
}
