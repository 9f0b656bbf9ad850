import { useEffect } from 'react';
import {
  FEATURES,
  fetchFeatures,
  isFeatureActiveWithoutAccessSelector,
  useFeaturesStore,
} from '@/app/flags';
import { useMaintenanceModeStore } from '@/app/maintenance';
import { useFocusEffect } from '@/kit/focus';
import { onConnectionReturn } from '@/kit/network';
import { isInBackground, watchBackground } from '@/platform/appState';
import { useLaunchScreenState } from './launchState';
import { refetchMobileVersion, useMobileVersion } from './mobileVersion';

const VERSION_RETRY_MS = 3000;
const FLAG_RETRY_MS = 60_000;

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
  // The flags are read once per launch. This one would close the app until the next.
  useAskAgain(isOn, fetchFeatures, FLAG_RETRY_MS);
}

function useMobileVersionRefresh() {
  const isEnabled = useMobileVersion((version) => version.isEnabled);
  const onCloseChange = useLaunchScreenState((state) => state.onCloseChange);
  useFocusEffect(() => {
    if (isEnabled) void refetchMobileVersion().then(() => onCloseChange(false));
  }, [isEnabled, onCloseChange]);
}

function useMobileVersionRetry() {
  const hasError = useMobileVersion((version) => version.hasError);
  useAskAgain(hasError, refetchMobileVersion, VERSION_RETRY_MS);
}

/**
 * Asks again while the app is closed and in the foreground. The customer is waiting, so the pauses
 * do not grow as in `keepTrying`; the return of the app or of the connection ends them.
 */
function useAskAgain(isClosed: boolean, ask: () => Promise<void>, everyMs: number) {
  useEffect(() => {
    if (!isClosed) return undefined;
    const retry = () => {
      // A failure changes nothing: the next try is under way.
      if (!isInBackground()) ask().catch(() => {});
    };
    const timer = setInterval(retry, everyMs);
    const stops = [onConnectionReturn(retry), watchBackground(retry), () => clearInterval(timer)];
    return () => stops.forEach((stop) => stop());
  }, [isClosed, ask, everyMs]);
}
