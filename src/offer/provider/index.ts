export { NotificationWebSocketProvider } from '../legacy-socket/NotificationWebSocketProvider';
export { OfferProvider } from './OfferProvider';
