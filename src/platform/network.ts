import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';
import { watchBackground } from './appState';
import { androidApiLevel } from './device';

/** Up to here the phone says UNKNOWN where it has no network at all. */
const LAST_WITHOUT_NONE = 28;

/**
 * Tells the listener whether the device has a network, and of which type where it says so: soon
 * after the call, on each change, and when the app comes to the front, since Android may show an
 * app in the background no network at all. It also repeats a reading whenever the signal's strength
 * changes.
 */
export function watchNetwork(listener: (isConnected: boolean, type?: string) => void): void {
  let readings = 0;

  function tell({ isConnected, type }: NetworkState) {
    readings++;
    // The package reports a network that Android cannot describe as no network. This can go once it
    // says "connected".
    const isUnknown = type === NetworkStateType.UNKNOWN && androidApiLevel > LAST_WITHOUT_NONE;
    if (isUnknown) listener(true);
    else listener(isConnected ?? true, type);
  }

  function ask() {
    const readingsBefore = readings;
    void getNetworkStateAsync()
      // An unreadable state must not lock the customer out: requests will show the truth.
      .catch(() => ({ isConnected: true }))
      .then((state) => readings === readingsBefore && tell(state));
  }

  addNetworkStateListener(tell);
  watchBackground((isInBackground) => !isInBackground && ask());
  ask();
}
