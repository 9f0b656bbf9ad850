export {
  useActiveMarketStore,
  useActiveMarketStoreWithEq,
  activeMarketsSelector,
  currentActiveMarketTypeSelector,
  totalMarketsSelector,
  hasTotalMarketsSelector,
  currentActiveMarketTotalSelector,
  type ActiveMarketState,
} from './activeMarketStore';
