import { randomFillSync, randomUUID } from 'node:crypto';
import { version } from '../../package.json';
import { device } from './bridge';
import { ExpoCamera, ExpoDocumentPicker, ExpoImageManipulator } from './camera';
import { fileSystem } from './fileSystem';

const secrets = new Map<string, string>();
const hideSplash = () => void (device.isSplashShown = false);

/** By the `Name` of their Kotlin module. The others keep the stubs that their packages ship. */
const FAKES: Record<string, object> = {
  ExpoApplication: { applicationId: 'pl.kelvaro.mobile', nativeApplicationVersion: version },
  ExpoCamera,
  ExpoCrypto: { randomUUID, getRandomValues: randomFillSync },
  ExpoDocumentPicker,
  ExpoImageManipulator,
  ExpoIntentLauncher: {
    async startActivity(action: string, params: object) {
      device.intents.push({ action, ...params });
      // The customer has left the activity with the back key.
      return { resultCode: 0 };
    },
  },
  ExpoNetwork: {
    getNetworkStateAsync: async () => ({
      type: 'WIFI',
      isConnected: true,
      isInternetReachable: true,
    }),
  },
  ExpoSecureStore: {
    getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
    setValueWithKeySync: (value: string, key: string) => void secrets.set(key, value),
  },
  ExpoSplashScreen: {
    setOptions() {},
    preventAutoHideAsync: async () => true,
    hide: hideSplash,
    hideAsync: async () => hideSplash(),
  },
  FileSystem: fileSystem,
  ReactNativePasskeys: { isSupported: () => true, isAutoFillAvailable: () => false },
};

const core = require('expo-modules-core');
for (const lookUp of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const findStub = core[lookUp];
  core[lookUp] = (name: string) =>
    FAKES[name] ? Object.assign(new core.NativeModule(), FAKES[name]) : findStub(name);
}

const findView = core.requireNativeViewManager;
core.requireNativeViewManager = (name: string) =>
  name === 'ExpoCamera' ? ExpoCamera.View : findView(name);

// The preset has a stub for this module too, but an installed app is not Expo Go.
jest.mock('expo/src/environment/ExpoGo', () => ({
  isRunningInExpoGo: () => false,
  getExpoGoProjectConfig: () => null,
}));
