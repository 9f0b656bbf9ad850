/*
 * Starts the push SDK once the feature flags supply an app id, and mounts everything else only
 * after that start has succeeded. From then on the device is logged out whenever nobody is signed
 * in, signed-in customers meet the permission question in the pop-up queue, and links of tapped
 * notifications go to the router.
 */
import { useEffect } from 'react';
import { isSignedInSelector, useAuthStore } from '../auth';
import { FEATURES, featureTextSelector, useFeaturesStore } from '../flags';
import { NotificationQueueProvider } from '../popups';
import { useUnifiedRouter } from '../router';
import { OneSignalPermission } from './OneSignalPermission';
import { OneSignalService, usePushStore } from './oneSignalService';
import { useNotificationLink } from './useNotificationLink';

export function OneSignalProvider() {
  const appId = useFeaturesStore(featureTextSelector(FEATURES.ONE_SIGNAL_APP_ID));
  // Without the first check, a missing app id would equal the missing `startedAppId` of an SDK
  // that has not started.
  const isReady = usePushStore((state) => appId !== undefined && state.startedAppId === appId);
  useEffect(() => {
    if (appId) OneSignalService.initialize(appId);
  }, [appId]);
  // Also at a start: the session may have ended while the app was closed.
  const isVisitor = !useAuthStore(isSignedInSelector);
  useEffect(() => {
    if (isReady && isVisitor) OneSignalService.logout();
  }, [isReady, isVisitor]);

  if (!isReady) return null;
  return (
    <>
      <NotificationQueueProvider id="onesignal" requireSignIn>
        <OneSignalPermission />
      </NotificationQueueProvider>
      <OneSignalClickHandlerProvider />
    </>
  );
}

function OneSignalClickHandlerProvider() {
  const router = useUnifiedRouter();
  useNotificationLink((path) => router({ path }));
  return null;
}
