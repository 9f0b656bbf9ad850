export { classifyRouteUrl, classifyTarget } from './classifyRouteUrl';
export {
  goBackOrHome,
  openScreen,
  type Router,
  type RouterGuard,
  type RouterNavigation,
} from './unifiedRouter';
export { UnifiedRouterProvider } from './UnifiedRouterProvider';
export { useNativeActiveScreen } from './useNativeActiveScreen';
export { useUnifiedRouter } from './useUnifiedRouter';
