import type * as Sdk from 'react-native-onesignal';

export type PushPermission = 'default' | 'denied' | 'granted';

export interface PushClick {
  notification: { launchURL?: string; launchUrl?: string };
}

interface Push {
  initialize(appId: string): void;
  /** The numbers that the SDK's own reports use for the states of the permission. */
  getPermissionStatus(): Record<'NotDetermined' | 'Denied' | 'Authorized', number>;
  getPermission(): Promise<PushPermission>;
  /** Shows the system's dialog. */
  requestPermission(): Promise<boolean>;
  /** From then on the device gets what is addressed to this customer, until it is logged out. */
  login(externalId: string): void;
  logout(): void;
  addClickListener(listener: (click: PushClick) => void): void;
  removeClickListener(listener: (click: PushClick) => void): void;
}

// Loaded at first use: the package throws while loading when its native half is missing.
const loadSdk = (): typeof Sdk => require('react-native-onesignal');
const oneSignal = () => loadSdk().OneSignal;

export const push: Push = {
  initialize: (appId) => oneSignal().initialize(appId),
  getPermissionStatus: () => loadSdk().OSNotificationPermission,
  // On Android the SDK's own status is only ever "denied" or "granted", also before the question.
  async getPermission() {
    const { Notifications } = oneSignal();
    if (await Notifications.getPermissionAsync()) return 'granted';
    return (await Notifications.canRequestPermission()) ? 'default' : 'denied';
  },
  requestPermission: () => oneSignal().Notifications.requestPermission(false),
  login: (externalId) => oneSignal().login(externalId),
  logout: () => oneSignal().logout(),
  addClickListener: (listener) => oneSignal().Notifications.addEventListener('click', listener),
  removeClickListener: (listener) =>
    oneSignal().Notifications.removeEventListener('click', listener),
};
