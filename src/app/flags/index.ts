export { getFeatureActive } from './defaults';
export { FEATURES, type FeatureKey } from './features';
export { FeaturesProvider } from './FeaturesProvider';
export {
  featureSelector,
  featureTextSelector,
  getFeaturesAreLoaded,
  haveFlagsComeSelector,
  isAllFeaturesActiveSelector,
  isFeatureActive,
  isFeatureActiveSelector,
  isFeatureActiveWithoutAccessSelector,
  isFilteredFeaturesActiveSelector,
  isListedInFeatureSelector,
} from './selectors';
export {
  fetchFeatures,
  useFeaturesStore,
  useFeaturesStoreWithEq,
  type FeaturesState,
} from './store';
export { useNumberFromFeatureFlag } from './useNumberFromFeatureFlag';
