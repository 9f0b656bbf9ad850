export { ScrollLayout, StaticLayout } from './account/AccountLayout';
export { LogoutButton } from './logout/LogoutButton';
export { NavigationBottomEffect } from './sports-tab/NavigationBottomEffect';
export {
  navigationBottomPathSelector,
  navigationBottomSportsSportIconSelector,
  useNavigationBottomSports,
} from './sports-tab/store';
export { Layout, TOP_BAR_HEIGHT } from './stack-screen/Layout';
export { NavigationButton } from './tiles/NavigationButton';
export { NavigationProfile } from './tiles/NavigationProfile';
export { RouteBadge, RouteBadgesContext } from './tiles/RouteBadge';
export { getRouteIcon, type RouteIcon } from './tiles/routeIcons';
