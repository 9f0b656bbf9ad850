import { PATHS, POPULARS_SCREENS } from '@/app/routes';
import { BetSlipPreviewLayout, HomeScreen } from '@/home';
import { LiveEventScreen } from '@/live';
import { PrematchEventScreen } from '@/markets';
import { PrematchCompetitionsScreen } from '@/prematch';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { mixedStackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

export const PopularsStack = createStack({
  id: 'Populars',
  initialRouteName: POPULARS_SCREENS.POPULAR,
  screenOptions: mixedStackScreenOptions,
  screens: {
    [POPULARS_SCREENS.POPULAR]: {
      screen: lazyScreen(() => HomeScreen),
      linking: PATHS.POPULAR,
      layout: BetSlipPreviewLayout,
    },
    [POPULARS_SCREENS.ADVANCED_PLAYER_PROPS]: unbuilt.AdvancedPlayerPropsScreen,
    [POPULARS_SCREENS.PREMATCH]: lazyScreen(() => PrematchEventScreen),
    [POPULARS_SCREENS.PREMATCH_GAMES]: lazyScreen(() => PrematchCompetitionsScreen),
    [POPULARS_SCREENS.LIVE]: lazyScreen(() => LiveEventScreen),
  },
});
