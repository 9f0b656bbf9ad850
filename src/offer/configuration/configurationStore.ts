/*
 * Holds the base markets and the market filters for the offer, each wrapped in its class, so
 * readers can call their methods before anything has arrived.
 */
import { createStore } from '@/kit/state';
import { type BaseMarket, BaseMarketsClass } from './BaseMarketsClass';
import { MarketFiltersClass, type MarketFilterTab } from './MarketFiltersClass';

/** Both are empty until they have arrived, which may be long after the first events. */
export const useConfigurationStore = createStore(() => ({
  baseMarkets: new BaseMarketsClass([]),
  marketFilters: new MarketFiltersClass([]),
}));

export const useBaseMarkets = () => useConfigurationStore((state) => state.baseMarkets);

export const useMarketFilters = () => useConfigurationStore((state) => state.marketFilters);

export function setBaseMarkets(records: readonly BaseMarket[]) {
  // A new instance is set instead of changing the old one, because the active market store
  // subscribes to `baseMarkets` and fills in its choices when that changes.
  useConfigurationStore.setState({ baseMarkets: new BaseMarketsClass(records) });
}

export function setMarketFilters(tabs: readonly MarketFilterTab[]) {
  useConfigurationStore.setState({ marketFilters: new MarketFiltersClass(tabs) });
}
