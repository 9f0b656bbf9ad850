/*
 * The Live navigator holds a list and an event, whose link may leave out the name: PATHS.LIVE/12
 * and PATHS.LIVE/derby/12 both give liveEventId '12'.
 */
import { LIVE_SCREENS, PATHS } from '@/app/routes';
import { LiveEventScreen, LiveLayout, LiveListScreen } from '@/live';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

export const LiveStack = createStack({
  id: 'Live',
  initialRouteName: LIVE_SCREENS.LIST,
  screenOptions: stackScreenOptions,
  // Surrounds the navigator as a whole, so LiveLayout stays mounted while the customer moves
  // between list and event.
  layout: ({ children }) => <LiveLayout>{children}</LiveLayout>,
  screens: {
    [LIVE_SCREENS.LIST]: { screen: lazyScreen(() => LiveListScreen), linking: PATHS.LIVE },
    [LIVE_SCREENS.EVENT]: {
      screen: lazyScreen(() => LiveEventScreen),
      linking: `${PATHS.LIVE}/:liveEventName?/:liveEventId`,
    },
  },
});
