/*
 * Passkeys count as supported only if the feature flag is on, the Android API level is at least 28
 * and the client reports support.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { androidApiLevel } from '@/platform/device';
import { PasskeyClient } from '@/platform/passkeys';

const ANDROID_9 = 28;

export function usePassKeySupported(): boolean {
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.PASS_KEY_ENABLED));
  return isEnabled && androidApiLevel >= ANDROID_9 && PasskeyClient.isSupported;
}
