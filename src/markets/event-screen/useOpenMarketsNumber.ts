import { FEATURES, useNumberFromFeatureFlag } from '@/app/flags';

const OPEN_MARKETS = { feature: FEATURES.DEFAULT_OPEN_MARKETS, fallbackValue: 5 };

/** How many markets an event's screen starts with open, besides the pinned ones. */
export const useOpenMarketsNumber = () => useNumberFromFeatureFlag(OPEN_MARKETS);
