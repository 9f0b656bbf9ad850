import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';

/** The ways of sharing that the operator has switched on. */
export function useShareWays() {
  return {
    byLink: useFeaturesStore(isFeatureActiveSelector(FEATURES.SHARE_MY_BET_LINK_ENABLED)),
    onChat: useFeaturesStore(isFeatureActiveSelector(FEATURES.SHARE_MY_BET_ON_CHAT_ENABLED)),
  };
}
