import { addNetworkStateListener, type NetworkState } from 'expo-network';
import { onNetworkReturn } from './network';

jest.mock('@/platform/network', () => jest.requireActual('../platform/network'));
jest.mock('expo-network', () => ({
  addNetworkStateListener: jest.fn(),
  getNetworkStateAsync: () => new Promise(() => {}),
}));

test('on the phone the network returns after a gap or with another type, not with a repeated reading', () => {
  const [emit] = jest.mocked(addNetworkStateListener).mock.calls[0]!;
  const onReturn = jest.fn();
  onNetworkReturn(onReturn);

  const returnsSoFar = ['WIFI', 'WIFI', 'CELLULAR', 'NONE', 'CELLULAR'].map((type) => {
    emit({ type, isConnected: type !== 'NONE' } as NetworkState);
    return onReturn.mock.calls.length;
  });
  expect(returnsSoFar).toEqual([0, 0, 1, 1, 2]);
});
