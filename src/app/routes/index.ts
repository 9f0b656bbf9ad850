export { classifyAddress, type Destination, ownPathOf } from './addresses';
export { allSportsTarget } from './offerTargets';
export { DRAWER_ROUTES, useNavRoutes } from './menu';
export { encodeEventName, stringifyParams, tabPath } from './pathPieces';
export { APP_LINK_PREFIX, INFORMATION_PATHS, PATHS } from './paths';
export {
  DUPLICATED_MOBILE_SCREENS,
  DUPLICATED_MOBILE_STACKS,
  LIVE_SCREENS,
  MAIN_ROUTES,
  MAIN_SCREENS,
  MY_BETS_SCREENS,
  POPULARS_SCREENS,
  PREMATCH_SCREENS,
} from './screenNames';
export {
  ACCOUNT_SETTINGS_ROUTES,
  PROFILE_ROUTES,
  SETTINGS_ROUTES,
  USER_ROUTES,
} from './tables/accountRoutes';
export { AUTH_ROUTES } from './tables/authRoutes';
export {
  CALENDAR_ROUTES,
  DASHBOARD_ROUTES,
  MARGIN_ZERO_ROUTE,
  VIRTUAL_SPORTS_EVENT_ROUTES,
} from './tables/dashboardRoutes';
export { FANTASY_ROUTES } from './tables/fantasyRoutes';
export { PUBLIC_ROUTES } from './tables/publicRoutes';
export { MY_BETS_ROUTES, POPULAR_ROUTES } from './tables/stackEventRoutes';
export type { NavigationTarget, RouteEntry, RouteParams } from './types';
