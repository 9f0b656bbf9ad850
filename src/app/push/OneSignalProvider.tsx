import { useEffect } from 'react';
import { FEATURES, featureTextSelector, useFeaturesStore } from '../flags';
import { NotificationQueueProvider } from '../popups';
import { useUnifiedRouter } from '../router';
import { OneSignalPermission } from './OneSignalPermission';
import { OneSignalService, usePushStore } from './oneSignalService';
import { useNotificationLink } from './useNotificationLink';

export function OneSignalProvider() {
  const appId = useFeaturesStore(featureTextSelector(FEATURES.ONE_SIGNAL_APP_ID));
  const isReady = usePushStore((state) => appId !== undefined && state.startedAppId === appId);
  useEffect(() => {
    if (appId) OneSignalService.initialize(appId);
  }, [appId]);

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
