/*
 * Builds the Fantasy navigator as one static map from route id to screen and link. The ids and
 * paths come from FANTASY_ROUTES, so a route renamed there moves here as well. The screens come
 * from the unbuilt module, except for the prematch event, which shows a screen of the markets
 * module.
 */
import { DUPLICATED_MOBILE_SCREENS, FANTASY_ROUTES, type RouteEntry } from '@/app/routes';
import { PrematchEventScreen } from '@/markets';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { mixedStackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

const { FANTASY, CLASSICS, DERBY, PLAYERS, CLASSICS_EVENT, DERBY_EVENT, PLAYERS_EVENT } =
  FANTASY_ROUTES;

/**
 * Two required segments follow the route's path: /f becomes /f/:eventName/:eventId.
 */
const eventPath = ({ path }: RouteEntry) => `${path}/:eventName/:eventId`;

/**
 * PREMATCH is given as a bare component, which is enough for an entry that sets no link or options
 * of its own.
 */
export const FantasyStack = createStack({
  id: 'Fantasy',
  initialRouteName: FANTASY.id,
  screenOptions: mixedStackScreenOptions,
  screens: {
    [FANTASY.id]: { screen: unbuilt.FantasyPopularScreen, linking: FANTASY.path },
    [CLASSICS.id]: { screen: unbuilt.FantasyClassics, linking: CLASSICS.path },
    [DERBY.id]: { screen: unbuilt.FantasyDerby, linking: DERBY.path },
    [PLAYERS.id]: { screen: unbuilt.FantasyPlayers, linking: PLAYERS.path },
    [CLASSICS_EVENT.id]: {
      screen: unbuilt.FantasyClassicEventScreen,
      linking: eventPath(CLASSICS_EVENT),
    },
    [DERBY_EVENT.id]: { screen: unbuilt.FantasyDerbyEventScreen, linking: eventPath(DERBY_EVENT) },
    [PLAYERS_EVENT.id]: {
      screen: unbuilt.FantasyPlayersEventScreen,
      linking: eventPath(PLAYERS_EVENT),
    },
    [DUPLICATED_MOBILE_SCREENS.fantasy.PREMATCH]: lazyScreen(() => PrematchEventScreen),
  },
});
