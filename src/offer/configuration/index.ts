export { BaseMarket, BaseMarketsClass, useBaseMarkets } from './BaseMarketsClass';
export {
  TabType,
  MarketFilterTab,
  MarketFiltersClass,
  useMarketFilters,
} from './MarketFiltersClass';
export {
  useMarginZeroStore,
  useMarginZeroStoreWithEq,
  idsSelector,
  isLoadingSelector,
} from './marginZeroStore';
export { loadInitConfiguration } from './loadInitConfiguration';
