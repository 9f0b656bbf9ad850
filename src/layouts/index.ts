export { NavigationBottomEffect } from './sports-tab/NavigationBottomEffect';
export {
  navigationBottomPathSelector,
  navigationBottomSportsSportIconSelector,
  useNavigationBottomSports,
} from './sports-tab/store';
export { Layout, TOP_BAR_HEIGHT } from './stack-screen/Layout';
