import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { BetSlipBannerProvider } from '@/betslip/ui';
import { Box } from '@/kit/ui';
import { navigateToTab } from './navigateToTab';
import { NavigationBottom } from './NavigationBottom';
import type { Tab } from './tabs';

/** What the tab navigator renders under its screens. */
export function BottomPanel({ navigation, state }: BottomTabBarProps) {
  const onPress = useCallback(
    (tab: Tab) => navigateToTab(navigation, tab.id, tab.firstScreen),
    [navigation],
  );

  // The outer box must stay without a style, so that Android folds it away: a touch outside a real
  // view's bounds would also reach the list under the banner.
  return (
    <Box>
      <Box style={styles.banner}>
        <BetSlipBannerProvider />
      </Box>
      <NavigationBottom activeId={state.routes[state.index]?.name} onPress={onPress} />
    </Box>
  );
}

const styles = StyleSheet.create({
  // On the bar's top edge, over the screen: the first pick moves nothing under the finger.
  banner: { position: 'absolute', left: 0, right: 0, bottom: '100%', pointerEvents: 'box-none' },
});
