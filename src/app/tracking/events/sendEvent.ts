import { analytics, type EventParams } from '@/platform/analytics';
import { callSdk } from './callSdk';
import { socialAnalytics } from './social';
import { soliticsInstance } from './solitics';

/** To both analytics SDKs and to the CRM, which alone gets what names the person. */
export function sendEvent(name: string, params: EventParams = {}, personal: EventParams = {}) {
  sendAnalyticsEvent(name, params);
  soliticsInstance.logEvent(name, { ...params, ...personal });
}

function sendAnalyticsEvent(name: string, params: EventParams = {}): void {
  callSdk(() => analytics.logEvent(name, params));
  callSdk(() => socialAnalytics.logEvent(name, params));
}

export function setAnalyticsUserId(id: string | null): void {
  callSdk(() => analytics.setUserId(id));
}
