import { watchNetwork } from '@/platform/network';
import { createStore } from './state';

interface NetworkState {
  /** Null until the first reading. */
  isConnected: boolean | null;
}

export const useNetwork = createStore<NetworkState>(() => ({ isConnected: null }));

/** For the device's readings, and for tests that take the network away. */
export const setConnected = (isConnected: boolean) => useNetwork.setState({ isConnected });

export function onNetworkReturn(listener: () => void): () => void {
  return useNetwork.subscribe((now, before) => {
    if (now.isConnected && before.isConnected === false) listener();
  });
}

watchNetwork(setConnected);
