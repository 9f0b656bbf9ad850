import type { ReactNode } from 'react';
import { isAllFeaturesActiveSelector, useFeaturesStore } from '@/app/flags';

type Feature = Parameters<typeof isAllFeaturesActiveSelector>[0][number];

interface FeatureFlagGuardProps {
  feature: Feature | readonly Feature[];
  children: ReactNode;
}

/** Shows its children only while every named flag is on. */
export function FeatureFlagGuard({ feature, children }: FeatureFlagGuardProps) {
  const isOn = useFeaturesStore(isAllFeaturesActiveSelector([feature].flat()));
  return isOn ? children : null;
}
