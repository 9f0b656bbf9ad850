import { BottomTabBar } from '@react-navigation/bottom-tabs';
import { CALENDAR_ROUTES, MAIN_SCREENS, PATHS } from '@/app/routes';
import { BetSlipBannerProvider } from '@/betslip/ui';
import { authTabPressListeners, withProtectedRoute } from '@/session';
import { OfferLayout } from '../OfferLayout';
import { homeAsLastResort } from './homeAsLastResort';
import { createTabs } from './navigators';
import { useIsNotSigningOut } from './presence';
import { FantasyStack } from './stacks/FantasyStack';
import { LiveStack } from './stacks/LiveStack';
import { MyBetsStack } from './stacks/MyBetsStack';
import { PopularsStack } from './stacks/PopularsStack';
import { SportsStack } from './stacks/SportsStack';
import { VirtualSportsStack } from './stacks/VirtualSportsStack';
import { accountTab, plainTabOptions } from './stand-ins/plainTabBar';
import * as unbuilt from './unbuiltScreens';

export const DashboardTabs = createTabs({
  id: 'Dashboard',
  initialRouteName: MAIN_SCREENS.POPULAR,
  backBehavior: 'history',
  // The root navigator keeps the whole app clear of the system's bars.
  safeAreaInsets: { top: 0, right: 0, bottom: 0, left: 0 },
  UNSTABLE_router: homeAsLastResort,
  layout: ({ children }) => <OfferLayout>{children}</OfferLayout>,
  tabBar: (props) => (
    <>
      <BetSlipBannerProvider />
      <BottomTabBar {...props} />
    </>
  ),
  screenListeners: authTabPressListeners,
  screenOptions: ({ route }) => ({ headerShown: false, ...plainTabOptions(route.name) }),
  screens: {
    [MAIN_SCREENS.SPORTS]: SportsStack,
    [MAIN_SCREENS.LIVE]: LiveStack,
    [MAIN_SCREENS.POPULAR]: PopularsStack,
    [MAIN_SCREENS.MY_BETS]: { screen: MyBetsStack, if: useIsNotSigningOut },
    [MAIN_SCREENS.CARD_GAMES]: {
      screen: withProtectedRoute(unbuilt.CardGamesScreen),
      linking: PATHS.CARD_GAMES,
      if: useIsNotSigningOut,
    },
    [CALENDAR_ROUTES.CALENDAR.id]: {
      screen: withProtectedRoute(unbuilt.CalendarScreen),
      linking: PATHS.CALENDAR,
      if: useIsNotSigningOut,
    },
    [MAIN_SCREENS.VIRTUAL_SPORTS]: VirtualSportsStack,
    [MAIN_SCREENS.FANTASY]: FantasyStack,
    account: accountTab,
  },
});
