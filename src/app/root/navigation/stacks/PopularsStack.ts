/*
 * Declares the native stack that opens on the home screen. Only that screen is given a linking
 * path here; the others are registered by component alone and are reached by name, for instance
 * through the nested names of the router.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { HomeScreen } from '@/home';
import { PATHS, POPULARS_SCREENS } from '../../../routes';
import { mixedStackScreenOptions } from '../screenOptions';
import * as unbuilt from '../unbuiltScreens';

export const PopularsStack = createNativeStackNavigator({
  id: 'Populars',
  initialRouteName: POPULARS_SCREENS.POPULAR,
  screenOptions: mixedStackScreenOptions,
  screens: {
    [POPULARS_SCREENS.POPULAR]: { screen: HomeScreen, linking: PATHS.POPULAR },
    [POPULARS_SCREENS.ADVANCED_PLAYER_PROPS]: unbuilt.AdvancedPlayerPropsScreen,
    [POPULARS_SCREENS.PREMATCH]: unbuilt.PrematchEventScreen,
    [POPULARS_SCREENS.PREMATCH_GAMES]: unbuilt.PrematchCompetitionsScreen,
    [POPULARS_SCREENS.LIVE]: unbuilt.LiveEventScreen,
  },
});
