export { OfferProvider } from './OfferProvider';
