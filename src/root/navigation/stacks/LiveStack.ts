/*
 * The Live navigator opens at the list, and an event needs two more segments: PATHS.LIVE/derby/12
 * gives liveEventName 'derby' and liveEventId '12'.
 */
import { LIVE_SCREENS, PATHS } from '@/app/routes';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

export const LiveStack = createStack({
  id: 'Live',
  initialRouteName: LIVE_SCREENS.LIST,
  screenOptions: stackScreenOptions,
  screens: {
    [LIVE_SCREENS.LIST]: { screen: unbuilt.LiveListScreen, linking: PATHS.LIVE },
    [LIVE_SCREENS.EVENT]: {
      screen: unbuilt.LiveEventScreen,
      linking: `${PATHS.LIVE}/:liveEventName/:liveEventId`,
    },
  },
});
