import { defineNativeModule } from './bridge';

const DENIED = 1;

/** Every other method succeeds, and nothing ever happens. */
const withSilentRest = (methods: Record<string, unknown>) =>
  new Proxy(methods, {
    get: (own, name: string) =>
      own[name] ?? (/^on[A-Z]/.test(name) ? () => ({ remove() {} }) : async () => true),
  });

defineNativeModule(
  'OneSignal',
  withSilentRest({
    // RNOneSignal.java answers "denied" before the question too, never "not determined".
    permissionNative: async () => DENIED,
    canRequestNotificationPermission: async () => true,
    hasNotificationPermission: async () => false,
  }),
);
defineNativeModule('Clarity', withSilentRest({}));
defineNativeModule('ClarityEmitter', withSilentRest({}));

// A build without the services file has no Firebase app.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));

// Under Jest the store keeps its items in memory by itself, but still asks for its factory.
jest.mock('react-native-nitro-modules', () => ({
  NitroModules: {
    createHybridObject: () => ({
      getBaseDirectory: () => '',
      initializeMMKV() {},
      deleteMMKV: () => true,
    }),
  },
}));
