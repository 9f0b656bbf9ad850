export { BaseMarket, BaseMarketsClass } from './BaseMarketsClass';
export {
  setBaseMarkets,
  setMarketFilters,
  useBaseMarkets,
  useMarketFilters,
} from './configurationStore';
export { TabType, MarketFilterTab, MarketFiltersClass } from './MarketFiltersClass';
export {
  useMarginZeroStore,
  useMarginZeroStoreWithEq,
  idsSelector,
  isLoadingSelector,
} from './marginZeroStore';
export { loadInitConfiguration } from './loadInitConfiguration';
