export { Logo } from './Logo';
export { TotalMaintenanceScreen } from './maintenance/TotalMaintenanceScreen';
export { authTabPressListeners } from './sign-in-redirect/authIntentGuard';
export { PendingRedirectOnSignIn } from './sign-in-redirect/PendingRedirectOnSignIn';
export { ProtectedRoute, withProtectedRoute } from './sign-in-redirect/ProtectedRoute';
export { resolveTargetRouteNames } from './sign-in-redirect/routeChains';
export { useMobileRouterGuard } from './sign-in-redirect/useMobileRouterGuard';
export { usePathParser } from './sign-in-redirect/usePathParser';
