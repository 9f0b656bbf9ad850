import type {
  NavigationAction,
  ParamListBase,
  Router,
  TabNavigationState,
} from '@react-navigation/core';
import { MAIN_SCREENS } from '@/app/routes';

type TabRouter<Action extends NavigationAction> = Router<TabNavigationState<ParamListBase>, Action>;

/**
 * When a sign-out closes the tab in focus, the tab visited before takes its place. After a link
 * there is none, and the library would take the leftmost. This can go when it takes the initial one.
 */
export function homeAsLastResort<Action extends NavigationAction>(
  tabs: TabRouter<Action>,
): Partial<TabRouter<Action>> {
  return {
    getStateForRouteNamesChange(state, options) {
      const staying = state.routes.filter(({ name }) => options.routeNames.includes(name));
      const hasWayBack = staying.some(({ key }) => state.history.some((tab) => tab.key === key));
      const home = staying.find(({ name }) => name === MAIN_SCREENS.POPULAR);
      return tabs.getStateForRouteNamesChange(
        hasWayBack || !home ? state : { ...state, history: [{ type: 'route', key: home.key }] },
        options,
      );
    },
  };
}
