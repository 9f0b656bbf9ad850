import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/**
 * Tells the listener whether the device has a network, and of which type: soon after the call, then
 * on each change. Android also repeats a reading, whenever the signal's strength changes.
 */
export function watchNetwork(
  listener: (isConnected: boolean, type?: string, isInternetReachable?: boolean) => void,
): () => void {
  let awaitsFirstReading = true;
  const tell = ({ isConnected, type, isInternetReachable }: NetworkState) => {
    awaitsFirstReading = false;
    listener(isConnected ?? true, type, isInternetReachable);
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
