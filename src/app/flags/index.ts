export { FEATURES, type FeatureKey } from './features';
export { FeaturesProvider } from './FeaturesProvider';
export {
  checkFeatureFlagAccess,
  featureSelector,
  featureTextSelector,
  getFeature,
  getFeaturesAreLoaded,
  isAllFeaturesActiveSelector,
  isFeatureActive,
  isFeatureActiveSelector,
  isFeatureActiveWithoutAccessSelector,
  isFeaturesActiveSelector,
  isFilteredFeaturesActiveSelector,
} from './selectors';
export { useFeaturesStore, useFeaturesStoreWithEq, type FeaturesState } from './store';
export { useNumberFromFeatureFlag } from './useNumberFromFeatureFlag';
