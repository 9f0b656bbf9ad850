import { useEffect, useState } from 'react';
import { analytics } from '@/platform/analytics';
import { callSdk } from '../events/callSdk';
import { socialAnalytics } from '../events/social';
import { isTrackingAllowed } from './trackingQuestion';

export interface ConsentRecord {
  isInitialized: boolean;
  consents: Record<'necessary' | 'marketing' | 'preferences' | 'statistics', boolean>;
}

const UNKNOWN: ConsentRecord = {
  isInitialized: false,
  consents: { necessary: false, marketing: false, preferences: false, statistics: false },
};

// Several readers mount together at the first launch, and the customer is asked once.
let runningCheck: Promise<ConsentRecord> | undefined;

/** Asks the tracking question when it has no answer yet, and hands the answer to the SDKs. */
export function useAnalyticsConsents(enabled = true): ConsentRecord {
  const [record, setRecord] = useState(UNKNOWN);
  useEffect(() => {
    if (enabled) callSdk(() => joinCheck().then(setRecord));
  }, [enabled]);
  return record;
}

function joinCheck(): Promise<ConsentRecord> {
  runningCheck ??= checkConsents().finally(() => {
    runningCheck = undefined;
  });
  return runningCheck;
}

async function checkConsents(): Promise<ConsentRecord> {
  const marketing = await isTrackingAllowed();
  await analytics.enableCollection();
  await analytics.setConsent({
    analytics_storage: true,
    ad_storage: marketing,
    ad_user_data: marketing,
    ad_personalization: marketing,
  });
  if (marketing) await socialAnalytics.startTracking();
  return {
    isInitialized: true,
    consents: { necessary: true, marketing, preferences: true, statistics: true },
  };
}
