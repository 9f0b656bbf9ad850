import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/core';
import { MAIN_ROUTES, MAIN_SCREENS, type NavigationTarget, type RouteParams } from '../routes';
import { classifyTarget } from './classifyRouteUrl';

export type Router = (target: NavigationTarget) => void;

/** Returns true when it has taken the navigation over, and the target is dropped. */
export type RouterGuard = (target: NavigationTarget) => boolean;

export interface RouterNavigation {
  dispatch: (action: NavigationAction) => void;
  canGoBack: () => boolean;
}

interface RouterTools {
  navigation: RouterNavigation;
  linkTo: (path: string) => void;
  openOutside: (url: string) => void;
  guard?: RouterGuard;
}

export function unifiedRouter({ navigation, linkTo, openOutside, guard }: RouterTools): Router {
  return (target) => {
    if (target.back) return goBackOrHome(navigation);
    if (guard?.(target)) return;

    const url = classifyTarget(target);
    if (url?.type === 'link') linkTo(url.path);
    if (url?.type === 'external') openOutside(url.url);
    if (url?.type === 'nested') openScreen(navigation, url.names, target.params);
  };
}

export function goBackOrHome(navigation: RouterNavigation): void {
  navigation.dispatch(
    navigation.canGoBack()
      ? CommonActions.goBack()
      : StackActions.replace(MAIN_ROUTES.DASHBOARD, { screen: MAIN_SCREENS.POPULAR }),
  );
}

/** Opens the last of `names` inside the navigators named before it. */
export function openScreen(
  navigation: RouterNavigation,
  [outermost, ...inner]: string[],
  params?: RouteParams,
): void {
  if (!outermost) return;
  const nestedParams = inner.reduceRight(
    (innerParams, screen): RouteParams | undefined => ({ screen, params: innerParams }),
    params,
  );
  // Return to a navigator that is already open: a second dashboard would open every socket twice.
  navigation.dispatch(CommonActions.navigate(outermost, nestedParams, { pop: true }));
}
