/*
 * Turns the static root stack into a component and mounts it inside the safe area with the theme,
 * the link handling and the document title. A single container ref serves the navigation, the
 * reporter, which gets it once the container is ready, and the fresh start after maintenance.
 */
import {
  createNavigationContainerRef,
  createStaticNavigation,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { registerNavigationContainer } from '@/kit/reporting';
import { useTheme } from '@/ui/theme';
import { linking } from './linking';
import { RootStack } from './RootStack';
import { startAfreshAfterMaintenance } from './startAfreshAfterMaintenance';
import { useNavigationTheme } from './useNavigationTheme';

/**
 * Made once for the module: a component created during render would be a new type each time and
 * would remount every screen.
 */
const Navigation = createStaticNavigation(RootStack);
export const container = createNavigationContainerRef<ParamListBase>();

// Otherwise the browser's tab would be titled with the inner name of the screen in focus.
const documentTitle = { formatter: () => 'Kelvaro' };

export function RootNavigator() {
  const { colors } = useTheme().theme;
  const navigationTheme = useNavigationTheme();
  useEffect(() => startAfreshAfterMaintenance(container), []);

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: colors.dark }}>
      <Navigation
        ref={container}
        theme={navigationTheme}
        linking={linking}
        documentTitle={documentTitle}
        onReady={() => registerNavigationContainer(container)}
      />
    </SafeAreaView>
  );
}
