import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

/** Shows a tab as it was left; the tab that is shown already goes back to `firstScreen`. */
export function navigateToTab(
  navigation: BottomTabBarProps['navigation'],
  tabId: string,
  firstScreen?: string,
): void {
  const { routes, index } = navigation.getState();
  const target = routes.find(({ name }) => name === tabId)?.key;
  // The sign-in guard listens here.
  const press = target && navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
  if (press && press.defaultPrevented) return;

  if (routes[index]?.name !== tabId) navigation.navigate(tabId);
  else navigation.navigate(tabId, firstScreen ? { screen: firstScreen, pop: true } : undefined);
}
