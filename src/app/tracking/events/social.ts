import { createSocialAnalytics } from '@/platform/socialAnalytics';
import { settings } from '../../settings';

export const APP_NAME = 'Kelvaro';

export const socialAnalytics = createSocialAnalytics({
  appId: settings.facebookAppId,
  appName: APP_NAME,
  clientToken: settings.facebookClientToken,
});
