import type { FeatureKey } from './features';
import { featureSelector } from './selectors';
import { useFeaturesStore } from './store';

interface NumberFlag {
  feature: FeatureKey;
  /** Serves when the flag is missing, zero or no number. */
  fallbackValue: number;
}

export function useNumberFromFeatureFlag({ feature, fallbackValue }: NumberFlag): number {
  return Number(useFeaturesStore(featureSelector(feature))) || fallbackValue;
}
