import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';

export const useIsMultiwinEnabled = () =>
  useFeaturesStore(isFeatureActiveSelector(FEATURES.MULTIWIN_ENABLED));
