import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { useBetSlipConfig } from '../config/useBetSlipConfig';

/** Whether a bet builder can be made on such an event. An outright has nothing to combine. */
export function useHasBetBuilder({ sportId = '', isOutright = false }) {
  const isEnabled = useFeaturesStore(isFeatureActiveSelector(FEATURES.BETBUILDER_ENABLED));
  const { isBuilderConfigured, betBuilderSportIds } = useBetSlipConfig();
  return isEnabled && isBuilderConfigured && betBuilderSportIds.includes(sportId) && !isOutright;
}
