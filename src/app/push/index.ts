export { OneSignalProvider } from './OneSignalProvider';
export { useNotificationLink } from './useNotificationLink';
