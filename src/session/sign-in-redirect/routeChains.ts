import type { NavigationState, PartialState } from '@react-navigation/core';
import { classifyTarget } from '@/app/router';
import { CALENDAR_ROUTES, MAIN_ROUTES, MAIN_SCREENS, type NavigationTarget } from '@/app/routes';

type State = NavigationState | PartialState<NavigationState>;

export type PathParser = (path: string) => State | undefined;

const PROTECTED_ROUTE_NAMES = new Set<string>([
  MAIN_ROUTES.USER,
  MAIN_SCREENS.MY_BETS,
  MAIN_SCREENS.CARD_GAMES,
  CALENDAR_ROUTES.CALENDAR.id,
]);

/** A chain is the names of the routes from the root stack down to a screen. */
export const isProtectedRouteChain = (names: string[]) =>
  names.some((name) => PROTECTED_ROUTE_NAMES.has(name));

export const focusedRoute = (state: State | undefined) => state?.routes.at(state.index ?? -1);

export function flattenFocusedRouteNames(state: State | undefined): string[] {
  const route = focusedRoute(state);
  return route ? [route.name, ...flattenFocusedRouteNames(route.state)] : [];
}

/** The chain that a target would open; empty when it opens no screen of the app. */
export function resolveTargetRouteNames(target: NavigationTarget, parsePath: PathParser): string[] {
  const url = target.back ? undefined : classifyTarget(target);
  if (url?.type === 'link') return flattenFocusedRouteNames(parsePath(url.path));
  return url?.type === 'nested' ? url.names : [];
}
