import { useEffect, type ReactNode } from 'react';
import { type FeatureKey, isAllFeaturesActiveSelector, useFeaturesStore } from '@/app/flags';

/** What a guard does while one of its flags is off. */
const FeatureFlagGuardBehaviour = { hide: 'hide' } as const;

interface FeatureFlagGuardProps {
  feature: FeatureKey | readonly FeatureKey[];
  /** With one that the guard does not know, the children always show. */
  behaviour?: string;
  children: ReactNode;
}

/** Shows its children only while every named flag is on. */
export function FeatureFlagGuard({
  feature,
  behaviour = FeatureFlagGuardBehaviour.hide,
  children,
}: FeatureFlagGuardProps) {
  const isOn = useFeaturesStore(isAllFeaturesActiveSelector([feature].flat()));
  const isKnown = behaviour === FeatureFlagGuardBehaviour.hide;
  useEffect(() => {
    if (!isKnown) console.error('FeatureFlagGuard Error: UNHANDLED BEHAVIOUR');
  }, [isKnown]);

  return isOn || !isKnown ? children : null;
}
