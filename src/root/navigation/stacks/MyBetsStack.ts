/*
 * Builds the MyBets navigator, which keeps event and competition screens of its own beside the
 * list, so that opening one stays within this stack. The list alone is wrapped in
 * withProtectedRoute and names a link; the other entries are bare lazy screens.
 */
import { MY_BETS_SCREENS, PATHS } from '@/app/routes';
import { EventScreen, LiveEventScreen } from '@/live';
import { MyBetsScreen } from '@/my-bets';
import { PrematchCompetitionsScreen } from '@/prematch';
import { withProtectedRoute } from '@/session';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { mixedStackScreenOptions } from '../screenOptions';

/**
 * In the list's entry the guard is the outer wrapper, so it stands before the lazy screen and not
 * inside it.
 */
export const MyBetsStack = createStack({
  id: 'MyBets',
  initialRouteName: MY_BETS_SCREENS.LIST,
  screenOptions: mixedStackScreenOptions,
  screens: {
    [MY_BETS_SCREENS.LIST]: {
      screen: withProtectedRoute(lazyScreen(() => MyBetsScreen)),
      linking: PATHS.MY_BETS,
    },
    [MY_BETS_SCREENS.PREMATCH]: lazyScreen(() => EventScreen),
    [MY_BETS_SCREENS.PREMATCH_GAMES]: lazyScreen(() => PrematchCompetitionsScreen),
    [MY_BETS_SCREENS.LIVE]: lazyScreen(() => LiveEventScreen),
  },
});
