export { OneSignalProvider } from './OneSignalProvider';
