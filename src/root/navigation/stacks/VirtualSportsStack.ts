/*
 * Builds the VirtualSports navigator with a list and an event. The list answers to its plain path
 * and, through the alias, to a sport with or without a competition: PATHS.VIRTUAL_SPORTS/4 gives
 * sportNodeId '4' and no competitionNodeId. An event needs four segments.
 */
import { MAIN_SCREENS, PATHS, VIRTUAL_SPORTS_EVENT_ROUTES } from '@/app/routes';
import {
  VirtualSportsEventScreen,
  VirtualSportsLayout,
  VirtualSportsListScreen,
} from '@/virtual-sports';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

/**
 * The layout goes around the stack and not around its screens, so it stays mounted between list
 * and event.
 */
export const VirtualSportsStack = createStack({
  id: 'VirtualSports',
  initialRouteName: MAIN_SCREENS.VIRTUAL_SPORTS,
  screenOptions: stackScreenOptions,
  layout: lazyScreen(() => VirtualSportsLayout),
  screens: {
    [MAIN_SCREENS.VIRTUAL_SPORTS]: {
      screen: lazyScreen(() => VirtualSportsListScreen),
      linking: {
        path: PATHS.VIRTUAL_SPORTS,
        alias: [`${PATHS.VIRTUAL_SPORTS}/:sportNodeId/:competitionNodeId?`],
      },
    },
    [VIRTUAL_SPORTS_EVENT_ROUTES.EVENT.id]: {
      screen: lazyScreen(() => VirtualSportsEventScreen),
      linking: `${PATHS.VIRTUAL_SPORTS}/:sportNodeId/:competitionNodeId/:eventName/:eventId`,
    },
  },
});
