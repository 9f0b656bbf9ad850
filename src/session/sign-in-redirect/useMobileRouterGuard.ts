import { useNavigation } from '@react-navigation/native';
import type { RouterGuard } from '@/app/router';
import { runAuthIntentGuard } from './authIntentGuard';
import { resolveTargetRouteNames } from './routeChains';
import { usePathParser } from './usePathParser';

/** For the unified router, which follows no way to a screen that this person has not. */
export function useMobileRouterGuard(): RouterGuard {
  const navigation = useNavigation();
  const parsePath = usePathParser();
  return (target) =>
    runAuthIntentGuard(navigation, {
      names: resolveTargetRouteNames(target, parsePath),
      redirect: target,
    });
}
