import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Tells the listener whether the device has a network: soon after the call, then on each change. */
export function watchNetwork(listener: (isConnected: boolean) => void): () => void {
  let awaitsFirstReading = true;
  const tell = ({ isConnected }: { isConnected?: boolean }) => {
    awaitsFirstReading = false;
    listener(isConnected ?? true);
  };
  const subscription = addNetworkStateListener(tell);

  void getNetworkStateAsync()
    // An unreadable state must not lock the customer out: requests will show the truth.
    .catch(() => ({ isConnected: true }))
    .then((state) => awaitsFirstReading && tell(state));

  return () => {
    awaitsFirstReading = false;
    subscription.remove();
  };
}
