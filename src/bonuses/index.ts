export { cancelOfferAsync } from './activation/changeOffers';
export { OfferBadge } from './lists/OfferBadge';
export { useWaitingOfferCount } from './lists/useWaitingOfferCount';
export { OfferType } from './model/vocabulary';
export { BonusesScreen } from './page/BonusesScreen';
export { OfferAcceptanceProvider } from './popup/OfferAcceptanceProvider';
export { offerTrigger } from './popup/offerTrigger';
