export { activateOfferAsync, cancelOfferAsync } from './activation/changeOffers';
export { cancelOffer, type RunningOffer } from './activation/requests';
export { OfferType } from './model/vocabulary';
export { offerTrigger } from './popup/offerTrigger';
