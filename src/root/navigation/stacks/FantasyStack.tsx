/*
 * Builds the Fantasy navigator and puts a layout around its screens. Ids and paths come from
 * FANTASY_ROUTES, and the three event routes get their parameters from eventPath. Screens are
 * handed to lazyScreen as getters, which leaves it to that helper when to read the import. The
 * prematch event differs from the rest in both options and layout.
 */
import type { ReactNode } from 'react';
import { DUPLICATED_MOBILE_SCREENS, FANTASY_ROUTES, type RouteEntry } from '@/app/routes';
import {
  FantasyClassicEventScreen,
  FantasyClassics,
  FantasyDarkLayout,
  FantasyDerby,
  FantasyDerbyEventScreen,
  FantasyLayout,
  FantasyPlayers,
  FantasyPlayersEventScreen,
  FantasyPopularScreen,
} from '@/fantasy';
import { EventScreen } from '@/live';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { mixedStackScreenOptions, stackScreenOptions } from '../screenOptions';

const { FANTASY, CLASSICS, DERBY, PLAYERS, CLASSICS_EVENT, DERBY_EVENT, PLAYERS_EVENT } =
  FANTASY_ROUTES;

const eventPath = ({ path }: RouteEntry) => `${path}/:eventName/:eventId`;

export const FantasyStack = createStack({
  id: 'Fantasy',
  initialRouteName: FANTASY.id,
  screenOptions: stackScreenOptions,
  // Applied to the screens one by one and not to the stack, so two open screens have two
  // FantasyLayouts.
  screenLayout: ({ children }) => <FantasyLayout>{children}</FantasyLayout>,
  screens: {
    [FANTASY.id]: { screen: lazyScreen(() => FantasyPopularScreen), linking: FANTASY.path },
    [CLASSICS.id]: { screen: lazyScreen(() => FantasyClassics), linking: CLASSICS.path },
    [DERBY.id]: { screen: lazyScreen(() => FantasyDerby), linking: DERBY.path },
    [PLAYERS.id]: { screen: lazyScreen(() => FantasyPlayers), linking: PLAYERS.path },
    [CLASSICS_EVENT.id]: {
      screen: lazyScreen(() => FantasyClassicEventScreen),
      linking: eventPath(CLASSICS_EVENT),
    },
    [DERBY_EVENT.id]: {
      screen: lazyScreen(() => FantasyDerbyEventScreen),
      linking: eventPath(DERBY_EVENT),
    },
    [PLAYERS_EVENT.id]: {
      screen: lazyScreen(() => FantasyPlayersEventScreen),
      linking: eventPath(PLAYERS_EVENT),
    },
    [DUPLICATED_MOBILE_SCREENS.fantasy.PREMATCH]: {
      screen: lazyScreen(() => EventScreen),
      options: mixedStackScreenOptions,
      // In React Navigation a screen's own layout takes the place of screenLayout and does not
      // nest in it: the event gets FantasyDarkLayout and no FantasyLayout.
      layout: ({ children }: { children: ReactNode }) => (
        <FantasyDarkLayout>{children}</FantasyDarkLayout>
      ),
    },
  },
});
