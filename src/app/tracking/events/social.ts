import { createSocialAnalytics, type SocialAnalytics } from '@/platform/socialAnalytics';
import { settings } from '../../settings';

export const APP_NAME = 'Kelvaro';

const sdk = createSocialAnalytics({
  appId: settings.facebookAppId,
  appName: APP_NAME,
  clientToken: settings.facebookClientToken,
});

let hasConsent = false;

/** The social network's SDK hears nothing until the customer has allowed tracking. */
export const socialAnalytics: SocialAnalytics = {
  async startTracking() {
    await sdk.startTracking();
    hasConsent = true;
  },
  logEvent(name, params) {
    if (hasConsent) sdk.logEvent(name, params);
  },
};
