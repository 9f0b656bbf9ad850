export {
  useActiveMarketStore,
  useActiveMarketStoreWithEq,
  currentActiveMarketTypeSelector,
  totalMarketsSelector,
  hasTotalMarketsSelector,
  currentActiveMarketTotalSelector,
} from './activeMarketStore';
