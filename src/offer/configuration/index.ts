export { BaseMarketsClass } from './BaseMarketsClass';
export { setBaseMarkets, useBaseMarkets, useMarketFilters } from './configurationStore';
export { TabType, MarketFilterTab } from './MarketFiltersClass';
export {
  useMarginZeroStore,
  useMarginZeroStoreWithEq,
  idsSelector,
  isLoadingSelector,
} from './marginZeroStore';
export { loadInitConfiguration } from './loadInitConfiguration';
