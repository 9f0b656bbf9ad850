import { useBalanceStore } from './balanceStore';
import { useWsOffersStore } from './wsOffersStore';

/** The next customer on this phone must see neither the last one's money nor their offers. */
export function resetSessionData(): void {
  useBalanceStore.getState().resetStore();
  useWsOffersStore.getState().resetStore();
}
