import {
  FEATURES,
  type FeaturesState,
  featureTextSelector,
  haveFlagsComeSelector,
} from '@/app/flags';

/** The flags have come, and name no chat: no room will ever open. */
export const isChatMissingSelector = (state: FeaturesState) =>
  haveFlagsComeSelector(state) && !featureTextSelector(FEATURES.WATCHERS_API_KEY)(state);
