import type { ReactNode } from 'react';
import { type FeatureKey, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';

interface FeatureFlagGuardProps {
  feature: FeatureKey | readonly FeatureKey[];
  children: ReactNode;
}

/** Shows its children only while every named flag is on. */
export function FeatureFlagGuard({ feature, children }: FeatureFlagGuardProps) {
  const isOn = useFeaturesStore((state) =>
    [feature].flat().every((key) => isFeatureActiveSelector(key)(state)),
  );
  return isOn ? children : null;
}
