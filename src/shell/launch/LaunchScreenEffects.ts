import { useEffect } from 'react';
import { FEATURES, isFeatureActiveWithoutAccessSelector, useFeaturesStore } from '@/app/flags';
import { useMaintenanceModeStore } from '@/app/maintenance';
import { useFocusEffect } from '@/kit/focus';
import { onConnectionReturn } from '@/kit/network';
import { isInBackground, watchBackground } from '@/platform/appState';
import { useLaunchScreenState } from './launchState';
import { refetchMobileVersion, useMobileVersion } from './mobileVersion';

const RETRY_MS = 3000;

export function LaunchScreenEffects() {
  useMaintenanceMode();
  useMobileVersionRefresh();
  useMobileVersionRetry();
  return null;
}

function useMaintenanceMode() {
  const isOn = useFeaturesStore(
    isFeatureActiveWithoutAccessSelector(FEATURES.MOBILE_MAINTENANCE_MODE),
  );
  useEffect(
    () => useMaintenanceModeStore.getState().setIsMobileMaintenanceModeEnabled(isOn),
    [isOn],
  );
}

function useMobileVersionRefresh() {
  const isEnabled = useMobileVersion((version) => version.isEnabled);
  const onCloseChange = useLaunchScreenState((state) => state.onCloseChange);
  useFocusEffect(() => {
    if (isEnabled) void refetchMobileVersion().then(() => onCloseChange(false));
  }, [isEnabled, onCloseChange]);
}

/** The customer is looking at the held splash, so the waits do not grow as `keepTrying`'s do. */
function useMobileVersionRetry() {
  const hasError = useMobileVersion((version) => version.hasError);
  useEffect(() => {
    if (!hasError) return undefined;
    const retry = () => {
      if (!isInBackground()) void refetchMobileVersion();
    };
    const timer = setInterval(retry, RETRY_MS);
    const stops = [onConnectionReturn(retry), watchBackground(retry), () => clearInterval(timer)];
    return () => stops.forEach((stop) => stop());
  }, [hasError]);
}
