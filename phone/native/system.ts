/*
 * Plays the Android system around the app: screen size, dialogs, sharing, the back key and links.
 * What the app asks of it is recorded on the shared device object, where tests read it or press a
 * dialog's button. The other way, sendLink and sendBackKey emit the events that the system would
 * send.
 */
import { defineNativeModule, device, emit, nativeModules } from './bridge';

const SCREEN = { width: 360, height: 800, scale: 3, fontScale: 1 };
const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

process.env.EXPO_OS = 'android';
Object.assign(globalThis, { navigator: { product: 'ReactNative' } });

nativeModules.DeviceInfo.getConstants = () => ({ Dimensions: { window: SCREEN, screen: SCREEN } });
nativeModules.PlatformConstants.getConstants = () => ({
  Version: 35,
  isTesting: true,
  reactNativeVersion: { major: 0, minor: 86, patch: 3 },
});

defineNativeModule('DialogManagerAndroid', {
  getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...BUTTONS }),
  showAlert(
    texts: Record<string, string>,
    _onError: unknown,
    onAction: (action: string, button: number) => void,
  ) {
    // Keeps the buttons that have a label, keyed by it. With buttonPositive 'OK' alone,
    // buttons.OK() calls onAction('buttonClicked', -1). Two equal labels would leave the later
    // button only.
    const buttons = Object.entries(BUTTONS)
      .filter(([name]) => texts[name])
      .map(([name, button]) => [texts[name], () => onAction('buttonClicked', button)]);
    device.dialogs.push({ title: texts.title ?? '', buttons: Object.fromEntries(buttons) });
  },
});

// Android answers as soon as its chooser is open, whatever the customer does there.
defineNativeModule('ShareModule', {
  async share({ message }: { message: string }) {
    device.sharedTexts.push(message);
    return { action: 'sharedAction' };
  },
});

defineNativeModule('DeviceEventManager', {
  invokeDefaultBackPressHandler: () => void (device.hasLeftApp = true),
});

// The preset replaces these two in JavaScript. Its app state would read as background, and its
// links would never arrive.
require('react-native/Libraries/AppState/AppState').default.currentState = 'active';
const linking = require('react-native/Libraries/Linking/Linking').default;
linking.getInitialURL.mockResolvedValue(null);
// Listeners go to the real event emitter, so that an emitted url event can reach them.
linking.addEventListener.mockImplementation((name: string, listener: unknown) =>
  require('react-native').DeviceEventEmitter.addListener(name, listener),
);

export const sendLink = (url: string) => emit('url', { url });
export const sendBackKey = () => emit('hardwareBackPress');
