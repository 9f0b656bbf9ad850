import type { ReactNode } from 'react';
import { type FeatureKey, isAllFeaturesActiveSelector, useFeaturesStore } from '@/app/flags';

interface FeatureFlagGuardProps {
  feature: FeatureKey | readonly FeatureKey[];
  children: ReactNode;
}

/** Shows its children only while every named flag is on. */
export function FeatureFlagGuard({ feature, children }: FeatureFlagGuardProps) {
  const isOn = useFeaturesStore(isAllFeaturesActiveSelector([feature].flat()));
  return isOn ? children : null;
}
