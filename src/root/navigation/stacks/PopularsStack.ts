/*
 * Builds the Populars navigator, which starts at the home screen and keeps event, competition and
 * live screens beside it, so that opening one stays within this stack. The home screen alone names
 * a link and a layout.
 */
import { PATHS, POPULARS_SCREENS } from '@/app/routes';
import { AdvancedPlayerPropsScreen, BetSlipPreviewLayout, HomeScreen } from '@/home';
import { EventScreen, LiveEventScreen } from '@/live';
import { PrematchCompetitionsScreen } from '@/prematch';
import { lazyScreen } from '../lazyScreen';
import { createStack } from '../navigators';
import { fullSheetScreenOptions, mixedStackScreenOptions } from '../screenOptions';

/**
 * The options of the advanced player props are laid over those of the stack: a key set in both
 * takes its value from fullSheetScreenOptions.
 */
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
    [POPULARS_SCREENS.ADVANCED_PLAYER_PROPS]: {
      screen: lazyScreen(() => AdvancedPlayerPropsScreen),
      options: fullSheetScreenOptions,
    },
    [POPULARS_SCREENS.PREMATCH]: lazyScreen(() => EventScreen),
    [POPULARS_SCREENS.PREMATCH_GAMES]: lazyScreen(() => PrematchCompetitionsScreen),
    [POPULARS_SCREENS.LIVE]: lazyScreen(() => LiveEventScreen),
  },
});
