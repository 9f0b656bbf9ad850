export { classifyTarget } from './classifyRouteUrl';
export {
  goBackOrHome,
  openScreen,
  unifiedRouter,
  type RouterGuard,
  type RouterNavigation,
} from './unifiedRouter';
export { useNativeActiveScreen } from './useNativeActiveScreen';
export { UnifiedRouterContext, useUnifiedRouter } from './useUnifiedRouter';
