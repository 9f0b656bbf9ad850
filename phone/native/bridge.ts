import { outside } from '../outside';

// Not through "react-native", which would load the app's side before the fakes stand.
export const nativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default;

export function defineNativeModule(name: string, value: object) {
  Object.defineProperty(nativeModules, name, { configurable: true, value });
}

/** An event from the native side. */
export function emit(name: string, payload?: unknown) {
  if (outside.isOff) return;
  require('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter').default.emit(name, payload);
}

export interface SystemDialog {
  title: string;
  /** By their texts. */
  buttons: Record<string, () => void>;
}

/** What the app has done to the phone. */
export const device = {
  dialogs: [] as SystemDialog[],
  intents: [] as object[],
  sharedTexts: [] as string[],
  isSplashShown: true,
  hasLeftApp: false,
};
