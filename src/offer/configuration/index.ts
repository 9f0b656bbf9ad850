export { BaseMarketsClass } from './BaseMarketsClass';
export {
  setBaseMarkets,
  setMarketFilters,
  useBaseMarkets,
  useMarketFilters,
} from './configurationStore';
export { TabType, MarketFilterTab } from './MarketFiltersClass';
export { useMarginZeroStore, useMarginZeroStoreWithEq, idsSelector } from './marginZeroStore';
export { loadInitConfiguration } from './loadInitConfiguration';
