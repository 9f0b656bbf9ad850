import { isMobile } from '@/kit/runMode';
import {
  FEATURES,
  getFeatureActive,
  isFilteredFeaturesActiveSelector,
  useFeaturesStoreWithEq,
  type FeatureKey,
} from '../flags';
import { PATHS } from './paths';
import { PROFILE_ROUTES, USER_ROUTES } from './tables/accountRoutes';
import { DASHBOARD_ROUTES } from './tables/dashboardRoutes';
import { PUBLIC_ROUTES } from './tables/publicRoutes';
import type { RouteEntry } from './types';

/** The customer's own pages. */
const MY_ACCOUNT_ROUTES: readonly RouteEntry[] = [
  USER_ROUTES.PROFILE,
  ...Object.values(PROFILE_ROUTES),
];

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
  ...MY_ACCOUNT_ROUTES,
];

/** The web layout's own menu, where the sports are the home page. @public */
export const HEADER_ROUTES: readonly RouteEntry[] = [
  { ...DASHBOARD_ROUTES.SPORTS, path: PATHS.POPULAR },
  DASHBOARD_ROUTES.LIVE,
  DASHBOARD_ROUTES.VIRTUAL_SPORTS,
  DASHBOARD_ROUTES.FANTASY,
  DASHBOARD_ROUTES.CARD_GAMES,
  PUBLIC_ROUTES.PROMOTIONS,
];

/** The customer's own pages, in the order of the web layout's account menu. @public */
export const HEADER_MENU_ROUTES: readonly RouteEntry[] = [
  USER_ROUTES.PROFILE,
  PROFILE_ROUTES.USER_DATA,
  PROFILE_ROUTES.DOCUMENTS,
  PROFILE_ROUTES.DEPOSIT,
  PROFILE_ROUTES.WITHDRAW,
  PROFILE_ROUTES.TRANSACTION_HISTORY,
  PROFILE_ROUTES.BONUSES,
  PROFILE_ROUTES.MESSAGES,
  PROFILE_ROUTES.SETTINGS,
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

const activeFlagsSelector = isFilteredFeaturesActiveSelector([...FLAG_BY_PATH.values()]);

/** The entries of a menu whose areas are switched on, in the given order. */
export function useNavRoutes<Entry extends RouteEntry>(entries: readonly Entry[]): Entry[] {
  const activeFlags = useFeaturesStoreWithEq(activeFlagsSelector);
  return entries.filter(isOffered((flag) => activeFlags.includes(flag)));
}

/** The same by the flags of the build alone, for code that cannot wait for the server's. @public */
export const getNavRoutes = <Entry extends RouteEntry>(entries: readonly Entry[]): Entry[] =>
  entries.filter(isOffered(getFeatureActive));

const isOffered =
  (isOn: (flag: FeatureKey) => boolean) =>
  ({ path }: RouteEntry) => {
    if (path === PATHS.GRIDORA && !isMobile) return false;
    const flag = FLAG_BY_PATH.get(path);
    return !flag || isOn(flag);
  };
