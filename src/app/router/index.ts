export { classifyRouteUrl, classifyTarget } from './classifyRouteUrl';
export {
  goBackOrHome,
  openScreen,
  unifiedRouter,
  type Router,
  type RouterGuard,
  type RouterNavigation,
} from './unifiedRouter';
export { useNativeActiveScreen } from './useNativeActiveScreen';
export { UnifiedRouterContext, useUnifiedRouter } from './useUnifiedRouter';
