/*
 * Builds the Sports navigator, whose links go deeper with the segments after PATHS.SPORTS: none
 * lists the sports, one the categories of a sport, three the games of a competition, and four or
 * five an event. The first two lists also take a favourite flag from the address.
 */
import { MARGIN_ZERO_ROUTE, PATHS, PREMATCH_SCREENS } from '@/app/routes';
import { MarginZeroScreen } from '@/home';
import { EventScreen } from '@/live';
import {
  PrematchCategoriesScreen,
  PrematchCompetitionsScreen,
  PrematchSportsScreen,
} from '@/prematch';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';

/**
 * Shared by the games and event links, so both give their screens the same three node ids.
 */
const COMPETITION_PATH = `${PATHS.SPORTS}/:sportNodeId/:categoryNodeId/:competitionNodeId`;

/** In an address, only a list of favourites says so. */
const favourites = {
  parse: { favourite: (value: string) => value === 'true' },
  stringify: { favourite: (isFavourite?: boolean) => String(isFavourite || undefined) },
};

/**
 * The favourites spread below reads 'true' as true and other text, such as '1', as false. When
 * writing, true gives 'true' and false gives 'undefined', a value that React Navigation drops from
 * the address.
 */
export const SportsStack = createStack({
  id: 'Sports',
  initialRouteName: PREMATCH_SCREENS.SPORTS,
  screenOptions: stackScreenOptions,
  screens: {
    [PREMATCH_SCREENS.SPORTS]: {
      screen: lazyScreen(() => PrematchSportsScreen),
      linking: { path: PATHS.SPORTS, ...favourites },
    },
    [PREMATCH_SCREENS.COMPETITIONS]: {
      screen: lazyScreen(() => PrematchCategoriesScreen),
      linking: { path: `${PATHS.SPORTS}/:sportNodeId`, ...favourites },
    },
    [PREMATCH_SCREENS.GAMES]: {
      screen: lazyScreen(() => PrematchCompetitionsScreen),
      linking: COMPETITION_PATH,
    },
    [PREMATCH_SCREENS.EVENT]: {
      screen: lazyScreen(() => EventScreen),
      linking: `${COMPETITION_PATH}/:eventName?/:eventId`,
    },
    [PREMATCH_SCREENS.MARGIN_ZERO]: {
      screen: lazyScreen(() => MarginZeroScreen),
      linking: MARGIN_ZERO_ROUTE.MARGIN_ZERO.path,
    },
  },
});
