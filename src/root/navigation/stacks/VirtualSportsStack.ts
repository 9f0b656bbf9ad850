import { MAIN_SCREENS, PATHS, VIRTUAL_SPORTS_EVENT_ROUTES } from '@/app/routes';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

export const VirtualSportsStack = createStack({
  id: 'VirtualSports',
  initialRouteName: MAIN_SCREENS.VIRTUAL_SPORTS,
  screenOptions: stackScreenOptions,
  screens: {
    [MAIN_SCREENS.VIRTUAL_SPORTS]: {
      screen: unbuilt.VirtualSportsListScreen,
      linking: {
        path: PATHS.VIRTUAL_SPORTS,
        alias: [`${PATHS.VIRTUAL_SPORTS}/:sportNodeId/:competitionNodeId?`],
      },
    },
    [VIRTUAL_SPORTS_EVENT_ROUTES.EVENT.id]: {
      screen: unbuilt.VirtualSportsEventScreen,
      linking: `${PATHS.VIRTUAL_SPORTS}/:sportNodeId/:competitionNodeId/:eventName/:eventId`,
    },
  },
});
