import { customerIdSelector, useAuthStore } from '../auth';
import { isSwitchedOn } from './access';
import type { FeatureKey } from './features';
import { useFeaturesStore, type FeaturesState } from './store';

type Flags = Pick<FeaturesState, 'features'>;

/** Whether a switch is on for the customer who is signed in now. */
export function checkFeatureFlagAccess({ feature, state }: { feature: FeatureKey; state: Flags }) {
  return isSwitchedOn(state.features, feature, customerIdSelector(useAuthStore.getState()));
}

export const featureSelector = (key: FeatureKey) => (state: Flags) => state.features[key];

/** For flags that hold an id, a key or an address: nothing when it is empty or no text. */
export const featureTextSelector = (key: FeatureKey) => (state: Flags) => {
  const value = state.features[key];
  return typeof value === 'string' && value ? value : undefined;
};

export const isFeatureActiveSelector = (feature: FeatureKey) => (state: Flags) =>
  checkFeatureFlagAccess({ feature, state });

/** Builds a list: read it through `useFeaturesStoreWithEq`. */
export const isFeaturesActiveSelector = (keys: readonly FeatureKey[]) => (state: Flags) =>
  keys.map((feature) => checkFeatureFlagAccess({ feature, state }));

/** Builds a list: read it through `useFeaturesStoreWithEq`. */
export const isFilteredFeaturesActiveSelector = (keys: readonly FeatureKey[]) => (state: Flags) =>
  keys.filter((feature) => checkFeatureFlagAccess({ feature, state }));

export const isAllFeaturesActiveSelector = (keys: readonly FeatureKey[]) => (state: Flags) =>
  keys.every((feature) => checkFeatureFlagAccess({ feature, state }));

/** For switches that must not be on merely because an administrator is looking. */
export const isFeatureActiveWithoutAccessSelector = (key: FeatureKey) => (state: Flags) =>
  state.features[key] === 'true';

export const getFeaturesAreLoaded = (state: FeaturesState) => !state.isLoading;

export const isFeatureActive = (feature: FeatureKey) =>
  checkFeatureFlagAccess({ feature, state: useFeaturesStore.getState() });

export const getFeature = (key: FeatureKey) => useFeaturesStore.getState().features[key];
