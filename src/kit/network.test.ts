/*
 * Tests the network store through the real platform module, with the app state, the device and
 * `expo-network` mocked. The import of `./network` registers the one listener that `emit` calls,
 * so the tests share a store whose state runs on from one to the next.
 */
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { watchBackground } from '../platform/appState';
import { onNetworkReturn, useNetwork } from './network';

jest.mock('@/platform/network', () => jest.requireActual('../platform/network'));
jest.mock('../platform/appState', () => ({ watchBackground: jest.fn() }));
jest.mock('../platform/device', () => ({ androidApiLevel: 34 }));
// A reading that is asked for stays pending until the last test supplies an answer, so before that
// only `emit` moves the store.
jest.mock('expo-network', () => ({
  NetworkStateType: { UNKNOWN: 'UNKNOWN' },
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: jest.fn(() => new Promise(() => {})),
}));

const reading = (type: string) =>
  ({ type, isConnected: !['NONE', 'UNKNOWN'].includes(type) }) as NetworkState;
const emit = (type: string) =>
  jest.mocked(addNetworkStateListener).mock.calls[0]![0](reading(type));

test('on the phone the network returns after a gap or with another type, not with a repeated or unknown reading', () => {
  const onReturn = jest.fn();
  onNetworkReturn(onReturn);

  const returnsSoFar = ['WIFI', 'WIFI', 'UNKNOWN', 'WIFI', 'CELLULAR', 'NONE', 'CELLULAR'].map(
    (type) => {
      emit(type);
      return onReturn.mock.calls.length;
    },
  );
  // The first WIFI follows null, which is no outage. UNKNOWN leaves the stored type at WIFI, so
  // the WIFI after it is no change. CELLULAR is another type and counts 1, NONE adds nothing, and
  // CELLULAR after that gap makes 2.
  expect(returnsSoFar).toEqual([0, 0, 0, 0, 1, 1, 2]);
});

test('a network that the phone cannot describe is one, but Android 9 says the same of none', () => {
  const isConnectedAt = (androidApiLevel: number) => {
    Object.assign(jest.requireMock('../platform/device'), { androidApiLevel });
    emit('UNKNOWN');
    return useNetwork.getState().isConnected;
  };
  expect([34, 28, 29].map(isConnectedAt)).toEqual([true, false, true]);
});

test('what the phone said in the background is asked anew in front', async () => {
  emit('NONE');
  jest.mocked(getNetworkStateAsync).mockResolvedValue(reading('WIFI'));
  const [tellBackground] = jest.mocked(watchBackground).mock.calls[0]!;

  tellBackground(true);
  await Promise.resolve();
  expect(useNetwork.getState().isConnected).toBe(false);

  tellBackground(false);
  // `setImmediate` fires after all pending promise callbacks, so the fresh reading has reached the
  // store by then.
  await new Promise(setImmediate);
  expect(useNetwork.getState().isConnected).toBe(true);
});
