export {
  balanceCheckBalanceSelector,
  balanceSelector,
  balancesSelector,
  isBalancesLoadingSelector,
  SMALLEST_STAKE_PLN,
  useBalanceStore,
  useBalanceStoreWithEq,
} from './balanceStore';
export { BalanceWebSocketProvider } from './BalanceWebSocketProvider';
export { OfferItemBaseSchema, type OfferItemBase } from './offerItem';
export {
  fetchOfferList,
  fetchRunningOffer,
  getOffersPath,
  type OfferListQuestion,
} from './offerList';
export { resetSessionData } from './resetSessionData';
export { BalanceType } from './schemas';
export { useWsOffersStore } from './wsOffersStore';
