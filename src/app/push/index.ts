export { OneSignalProvider } from './OneSignalProvider';
export { onNotificationLink } from './oneSignalService';
