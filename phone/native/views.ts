import { defineNativeModule } from './bridge';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('lottie-react-native/src/specs/LottieAnimationViewNativeComponent', () => {
  const { LottieAnimationView, commands } = require('./LottieAnimationView');
  return { __esModule: true, default: LottieAnimationView, Commands: commands };
});

// The web view's own Android half runs, around a native view that loads nothing.
defineNativeModule('RNCWebViewModule', {
  isFileUploadSupported: async () => true,
  shouldStartLoadWithLockIdentifier() {},
});

// Of `plugins/WebPagesPackage.java`.
defineNativeModule('WebPages', { forgetVisits() {}, deleteCaptures() {} });

// The preset never calls back, so nothing that waits to be near the window would render.
require('@react-native/jest-preset/jest/MockNativeMethods').default.measureInWindow.mockImplementation(
  (report: (...box: number[]) => void) => report(0, 0, 360, 100),
);

require('react-native-reanimated').setUpTests();
