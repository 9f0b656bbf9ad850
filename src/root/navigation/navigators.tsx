import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { ScreenErrorBoundary } from '@/ui/error-boundary';

type Layout = (props: { children: ReactElement }) => ReactElement;

interface NavigatorConfig {
  screenLayout?: Layout;
  screens: Record<string, { layout?: Layout }>;
}

/** The library's navigators, with an error boundary around every screen. */
export const createStack = withScreenBoundaries(createNativeStackNavigator);
export const createTabs = withScreenBoundaries(createBottomTabNavigator);

function withScreenBoundaries<Create extends (config: never) => unknown>(create: Create) {
  return ((config: NavigatorConfig) => create(guardScreens(config) as never)) as unknown as Create;
}

// A screen's own layout takes the place of the navigator's, so each kind needs the boundary.
function guardScreens(config: NavigatorConfig): NavigatorConfig {
  const screens = Object.entries(config.screens).map(([name, screen]) => [
    name,
    screen.layout ? { ...screen, layout: guard(screen.layout) } : screen,
  ]);
  return {
    ...config,
    screenLayout: guard(config.screenLayout),
    screens: Object.fromEntries(screens),
  };
}

/** The boundary stands inside the layout: the bars of a failed screen still lead away from it. */
function guard(layout: Layout = ({ children }) => children): Layout {
  return (props) =>
    layout({ ...props, children: <ScreenErrorBoundary>{props.children}</ScreenErrorBoundary> });
}
