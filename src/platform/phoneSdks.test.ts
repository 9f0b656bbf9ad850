// The phone's halves, against SDKs that answer as their Android modules do.
import { push } from './push';
import { createSocialAnalytics } from './socialAnalytics';

/**
 * The mocked modules read this at each call, so a test can change the answers after they are
 * loaded.
 */
const mockAndroid = { isGranted: false, canAsk: true, collectsAdvertiserId: false };

jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    Notifications: {
      // Gives 1 whenever the permission is not granted, whatever `canAsk` says, so this number
      // cannot tell "default" from "denied".
      permissionNative: async () => (mockAndroid.isGranted ? 2 : 1),
      getPermissionAsync: async () => mockAndroid.isGranted,
      canRequestPermission: async () => mockAndroid.canAsk,
    },
  },
}));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: {
    initializeSDK() {},
    setAppID() {},
    setAppName() {},
    setClientToken() {},
    setAutoLogAppEventsEnabled() {},
    setAdvertiserTrackingEnabled: async () => false,
    setAdvertiserIDCollectionEnabled(isOn: boolean) {
      mockAndroid.collectsAdvertiserId = isOn;
    },
  },
}));

// In the first row `getPermissionAsync` gives false and `canRequestPermission` true, hence
// "default"; in the last the grant alone decides.
test.each([
  [{ isGranted: false, canAsk: true }, 'default'],
  [{ isGranted: false, canAsk: false }, 'denied'],
  [{ isGranted: true, canAsk: true }, 'granted'],
])('with %j the push permission is "%s"', async (state, permission) => {
  Object.assign(mockAndroid, state);
  expect(await push.getPermission()).toBe(permission);
});

test('consent switches the advertiser id on', async () => {
  // Both the app id and the client token must be non-empty, or the SDK is not loaded.
  await createSocialAnalytics({ appId: '1', appName: 'a', clientToken: 't' }).startTracking();
  expect(mockAndroid.collectsAdvertiserId).toBe(true);
});
