import { watchNetwork } from '@/platform/network';
import { createStore } from './state';

interface NetworkState {
  /** Null until the first reading. */
  isConnected: boolean | null;
  /** Such as "WIFI" or "CELLULAR": the last that the device has named. */
  type?: string;
  /** How often the customer asked for new connections. */
  renewals: number;
}

export const useNetwork = createStore<NetworkState>(() => ({ isConnected: null, renewals: 0 }));

/** For tests that take the network away. */
export const setConnected = (isConnected: boolean) => useNetwork.setState({ isConnected });

/**
 * "Try again" under whatever a socket feeds. If data is missing, the connection may be dead, and
 * asking again on it is useless. So every socket is opened anew, and asks for all that is on
 * screen.
 */
export const reconnect = () => useNetwork.setState(({ renewals }) => ({ renewals: renewals + 1 }));

/** The device has a network again, or another one: from Wi-Fi to mobile data there may be no gap. */
export function onNetworkReturn(listener: () => void): () => void {
  return useNetwork.subscribe((now, before) => {
    const isAnother = before.isConnected && now.type !== before.type;
    const isBack = now.isConnected && (before.isConnected === false || isAnother);
    if (isBack || now.renewals !== before.renewals) listener();
  });
}

const serverListeners = new Set<() => void>();

/** A socket has opened. After an outage of the server that is the only sign of its return. */
export function noteServerReached() {
  serverListeners.forEach((listener) => listener());
}

/** The network or the server is back: what has failed is worth another try. */
export function onConnectionReturn(listener: () => void): () => void {
  const stopWatchingNetwork = onNetworkReturn(listener);
  serverListeners.add(listener);
  return () => {
    stopWatchingNetwork();
    serverListeners.delete(listener);
  };
}

watchNetwork((isConnected, type = useNetwork.getState().type) =>
  useNetwork.setState({ isConnected, type }),
);
