import type * as Analytics from '@react-native-firebase/analytics';
import type * as App from '@react-native-firebase/app';

export type EventParams = Record<string, unknown>;

interface AnalyticsConsent {
  analytics_storage: boolean;
  ad_storage: boolean;
  ad_user_data: boolean;
  ad_personalization: boolean;
}

interface ProductAnalytics {
  enableCollection(): Promise<void> | void;
  setConsent(consent: AnalyticsConsent): Promise<void> | void;
  setUserId(id: string | null): Promise<void> | void;
  logEvent(name: string, params: EventParams): Promise<void> | void;
}

/** A native project made without the services file has no Firebase app, and every call would throw. */
function whenConfigured(
  call: (sdk: typeof Analytics, instance: Analytics.Analytics) => Promise<void> | void,
) {
  const app: typeof App = require('@react-native-firebase/app');
  if (app.getApps().length === 0) return undefined;
  const sdk: typeof Analytics = require('@react-native-firebase/analytics');
  return call(sdk, sdk.getAnalytics());
}

export const analytics: ProductAnalytics = {
  enableCollection: () =>
    whenConfigured((sdk, instance) => sdk.setAnalyticsCollectionEnabled(instance, true)),
  setConsent: (consent) =>
    whenConfigured((sdk, instance) => sdk.setConsent(instance, { ...consent })),
  setUserId: (id) => whenConfigured((sdk, instance) => sdk.setUserId(instance, id)),
  logEvent: (name, params) =>
    whenConfigured((sdk, instance) => sdk.logEvent(instance, name, params)),
};
