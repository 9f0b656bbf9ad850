/*
 * Runs the session recording in two stages. The outer component waits for a project id and for the
 * consent to statistics; then it mounts an inner one, whose effects start the SDK and keep it
 * informed of screen, user and background state.
 */
import { useEffect } from 'react';
import { useBackground } from '@/kit/background';
import { isWebApp } from '@/kit/runMode';
import { sessionRecording } from '@/platform/sessionRecording';
import { customerIdSelector, useAuthStore } from '../auth';
import { FEATURES, featureTextSelector, useFeaturesStore } from '../flags';
import { useNativeActiveScreen } from '../router';
import { useAnalyticsConsents } from './consent/useAnalyticsConsents';
import { callSdk } from './events/callSdk';

const USER_DEFAULT_VALUE = 'visitor';
const PROJECT_FLAG = isWebApp ? FEATURES.CLARITY_WEB_ID : FEATURES.CLARITY_MOBILE_ID;

/** Records the session once the flags name a project and the tracking question is answered. */
export function ClarityProvider() {
  const clarityId = useFeaturesStore(featureTextSelector(PROJECT_FLAG));
  const { consents } = useAnalyticsConsents();
  if (!clarityId || !consents.statistics) return null;
  // The key remounts the inner component when the project changes, so the new project is told the
  // screen and the user again, too.
  return <ClarityEffects key={clarityId} clarityId={clarityId} />;
}

function ClarityEffects({ clarityId }: { clarityId: string }) {
  const screenName = useNativeActiveScreen() ?? null;
  const userId = String(useAuthStore(customerIdSelector) ?? USER_DEFAULT_VALUE);
  const isInBackground = useBackground();

  // Effects run in the order written, so on mounting initialize is called before the others.
  useEffect(() => callSdk(() => sessionRecording.initialize(clarityId)), [clarityId]);
  useEffect(() => callSdk(() => sessionRecording.setScreenName(screenName)), [screenName]);
  useEffect(() => callSdk(() => sessionRecording.setUserId(userId)), [userId]);
  useEffect(() => {
    if (isInBackground) return undefined;
    callSdk(() => sessionRecording.resume());
    // Runs when the app goes to the background and also on unmounting, so the recording pauses
    // when the project id disappears.
    return () => callSdk(() => sessionRecording.pause());
  }, [isInBackground]);

  return null;
}
