/*
 * Builds the tab navigator of the main sections. One map ties each tab to a stack or to a single
 * screen with its path, and it feeds both the navigator and the slide transition, so the two
 * cannot disagree about the order. Tabs with an `if` hook drop out for the moment a sign-out
 * takes.
 */
import { CALENDAR_ROUTES, MAIN_SCREENS, PATHS } from '@/app/routes';
import { CalendarScreen } from '@/bonuses';
import { authTabPressListeners, withProtectedRoute } from '@/session';
import { BottomPanel, createSlideTransitionLayout } from '@/shell';
import { CardGamesScreen } from '@/web-apps';
import { OfferLayout } from '../OfferLayout';
import { homeAsLastResort } from './homeAsLastResort';
import { lazyScreen } from './lazyScreen';
import { createTabs } from './navigators';
import { useIsNotSigningOut } from './presence';
import { FantasyStack } from './stacks/FantasyStack';
import { LiveStack } from './stacks/LiveStack';
import { MyBetsStack } from './stacks/MyBetsStack';
import { PopularsStack } from './stacks/PopularsStack';
import { SportsStack } from './stacks/SportsStack';
import { VirtualSportsStack } from './stacks/VirtualSportsStack';

/** Their order decides from which side a tab slides in. */
const screens = {
  [MAIN_SCREENS.SPORTS]: SportsStack,
  [MAIN_SCREENS.LIVE]: LiveStack,
  [MAIN_SCREENS.POPULAR]: PopularsStack,
  [MAIN_SCREENS.MY_BETS]: { screen: MyBetsStack, if: useIsNotSigningOut },
  [MAIN_SCREENS.CARD_GAMES]: {
    screen: withProtectedRoute(lazyScreen(() => CardGamesScreen)),
    linking: PATHS.CARD_GAMES,
    if: useIsNotSigningOut,
  },
  [CALENDAR_ROUTES.CALENDAR.id]: {
    screen: withProtectedRoute(lazyScreen(() => CalendarScreen)),
    linking: PATHS.CALENDAR,
    if: useIsNotSigningOut,
  },
  [MAIN_SCREENS.VIRTUAL_SPORTS]: VirtualSportsStack,
  [MAIN_SCREENS.FANTASY]: FantasyStack,
};

/**
 * Going back returns to the tab visited before. When tabs drop out and none of the visited ones
 * stays, the custom router writes the popular tab into the history, so that the visitor lands
 * there.
 */
export const DashboardTabs = createTabs({
  id: 'Dashboard',
  initialRouteName: MAIN_SCREENS.POPULAR,
  backBehavior: 'history',
  UNSTABLE_router: homeAsLastResort,
  // This wraps the navigator as a whole, not each tab, so switching tabs does not mount the
  // offer's provider anew.
  layout: ({ children }) => <OfferLayout>{children}</OfferLayout>,
  tabBar: (props) => <BottomPanel {...props} />,
  screenLayout: createSlideTransitionLayout(screens, MAIN_SCREENS.POPULAR),
  screenListeners: authTabPressListeners,
  screenOptions: { headerShown: false },
  screens,
});
