import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

type Navigation = BottomTabBarProps['navigation'];

/** Shows a tab as it was left; the tab that is shown already goes back to `firstScreen`. */
export function navigateToTab(navigation: Navigation, tabId: string, firstScreen?: string): void {
  const { routes, index } = navigation.getState();
  const route = routes.find(({ name }) => name === tabId);
  if (route && isPressRefused(navigation, route.key)) return;

  const isShown = routes[index]?.name === tabId;
  navigation.navigate(
    tabId,
    isShown && firstScreen ? { screen: firstScreen, pop: true } : undefined,
  );
}

/** The sign-in guard listens to this event. */
function isPressRefused(navigation: Navigation, target: string) {
  // A stack navigator would answer the press by popping to its lowest screen. After a link that is
  // not the tab's first screen.
  const data = { behavior: { popToTop: false, scrollToTop: true } };
  return navigation.emit({ type: 'tabPress', target, canPreventDefault: true, data })
    .defaultPrevented;
}
