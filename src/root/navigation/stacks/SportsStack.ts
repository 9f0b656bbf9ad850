import { PATHS, PREMATCH_SCREENS } from '@/app/routes';
import { PrematchEventScreen } from '@/markets';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { stackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

const COMPETITION_PATH = `${PATHS.SPORTS}/:sportNodeId/:categoryNodeId/:competitionNodeId`;

const parse = { favourite: (value: string) => value === 'true' };

export const SportsStack = createStack({
  id: 'Sports',
  initialRouteName: PREMATCH_SCREENS.SPORTS,
  screenOptions: stackScreenOptions,
  screens: {
    [PREMATCH_SCREENS.SPORTS]: {
      screen: unbuilt.PrematchSportsScreen,
      linking: { path: PATHS.SPORTS, parse },
    },
    [PREMATCH_SCREENS.COMPETITIONS]: {
      screen: unbuilt.PrematchCategoriesScreen,
      linking: { path: `${PATHS.SPORTS}/:sportNodeId`, parse },
    },
    [PREMATCH_SCREENS.GAMES]: {
      screen: unbuilt.PrematchCompetitionsScreen,
      linking: COMPETITION_PATH,
    },
    [PREMATCH_SCREENS.EVENT]: {
      screen: lazyScreen(() => PrematchEventScreen),
      linking: `${COMPETITION_PATH}/:eventName/:eventId`,
    },
    [PREMATCH_SCREENS.MARGIN_ZERO]: {
      screen: unbuilt.MarginZeroScreen,
      linking: PATHS.MARGIN_ZERO,
    },
  },
});
