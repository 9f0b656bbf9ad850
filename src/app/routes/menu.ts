import { isMobile } from '@/kit/runMode';
import {
  FEATURES,
  isFeatureActiveSelector,
  useFeaturesStoreWithEq,
  type FeatureKey,
  type FeaturesState,
} from '../flags';
import { PATHS } from './paths';
import { PROFILE_ROUTES, USER_ROUTES } from './tables/accountRoutes';
import { DASHBOARD_ROUTES } from './tables/dashboardRoutes';
import { PUBLIC_ROUTES } from './tables/publicRoutes';
import type { RouteEntry } from './types';

export const DRAWER_ROUTES: readonly RouteEntry[] = [
  DASHBOARD_ROUTES.SPORTS,
  DASHBOARD_ROUTES.LIVE,
  DASHBOARD_ROUTES.VIRTUAL_SPORTS,
  DASHBOARD_ROUTES.FANTASY,
  USER_ROUTES.MY_BETS,
  DASHBOARD_ROUTES.CARD_GAMES,
  DASHBOARD_ROUTES.GRIDORA,
  PUBLIC_ROUTES.CHAT,
  PUBLIC_ROUTES.PROMOTIONS,
  USER_ROUTES.PROFILE,
  ...Object.values(PROFILE_ROUTES),
];

const FLAG_BY_PATH = new Map<string, FeatureKey>([
  [PATHS.CARD_GAMES, FEATURES.BET_CORE_ENABLED],
  [PATHS.FANTASY, FEATURES.FANTASY_ENABLED],
  [PATHS.GRIDORA, FEATURES.GRIDORA_ENABLED],
  [
    PATHS.VIRTUAL_SPORTS,
    isMobile ? FEATURES.VIRTUAL_SPORTS_MOBILE_ENABLED : FEATURES.VIRTUAL_SPORTS_WEB_ENABLED,
  ],
]);

const activeFlagsSelector = (state: FeaturesState) =>
  [...FLAG_BY_PATH.values()].filter((flag) => isFeatureActiveSelector(flag)(state));

/** The entries of a menu whose areas are switched on, in the given order. */
export function useNavRoutes<Entry extends RouteEntry>(entries: readonly Entry[]): Entry[] {
  const activeFlags = useFeaturesStoreWithEq(activeFlagsSelector);
  return entries.filter(({ path }) => {
    if (path === PATHS.GRIDORA && !isMobile) return false;
    const flag = FLAG_BY_PATH.get(path);
    return !flag || activeFlags.includes(flag);
  });
}
