import type * as Facebook from 'react-native-fbsdk-next';
import type { EventParams } from './analytics';

export interface SocialAnalyticsKeys {
  appId: string;
  appName: string;
  clientToken: string;
}

export interface SocialAnalytics {
  /** Starts the SDK with automatic app events and advertiser tracking: only with consent. */
  startTracking(): Promise<void> | void;
  logEvent(name: string, params: EventParams): void;
}

export function createSocialAnalytics(keys: SocialAnalyticsKeys): SocialAnalytics {
  // Merely loading the package makes its native logger, which throws in a project without an app id.
  const load = (): typeof Facebook | undefined =>
    keys.appId && keys.clientToken ? require('react-native-fbsdk-next') : undefined;

  return {
    startTracking() {
      const settings = load()?.Settings;
      if (!settings) return;
      settings.initializeSDK();
      settings.setAppID(keys.appId);
      settings.setAppName(keys.appName);
      settings.setClientToken(keys.clientToken);
      settings.setAutoLogAppEventsEnabled(true);
      // `setAdvertiserTrackingEnabled` does nothing on Android.
      settings.setAdvertiserIDCollectionEnabled(true);
    },
    logEvent: (name, params) => load()?.AppEventsLogger.logEvent(name, flatten(params)),
  };
}

/** The logger drops a whole event that holds anything but texts and numbers. */
function flatten(params: EventParams): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [
        key,
        typeof value === 'string' || typeof value === 'number' ? value : JSON.stringify(value),
      ]),
  );
}
