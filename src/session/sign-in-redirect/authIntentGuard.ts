import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { openScreen, type RouterNavigation } from '@/app/router';
import {
  AUTH_ROUTES,
  MAIN_ROUTES,
  MAIN_SCREENS,
  type NavigationTarget,
  tabPath,
} from '@/app/routes';
import { isProtectedRouteChain } from './routeChains';

interface Intent {
  names: string[];
  redirect: NavigationTarget;
}

/** Opens sign-in and remembers where the visitor wanted to go. */
export function sendToSignIn(navigation: RouterNavigation, redirect: NavigationTarget): void {
  useAuthStore.getState().setPendingRedirect(redirect);
  openScreen(navigation, [MAIN_ROUTES.AUTH, AUTH_ROUTES.LOGIN.id]);
}

/**
 * True when another screen was opened instead: sign-in for a visitor who wants a customers' screen,
 * the home page for a customer on the way to signing in or up.
 */
export function runAuthIntentGuard(navigation: RouterNavigation, { names, redirect }: Intent) {
  const isSignedIn = isSignedInSelector(useAuthStore.getState());
  if (isSignedIn && names[0] === MAIN_ROUTES.AUTH) {
    openScreen(navigation, [MAIN_ROUTES.DASHBOARD, MAIN_SCREENS.POPULAR]);
    return true;
  }
  if (isSignedIn || !isProtectedRouteChain(names)) return false;
  sendToSignIn(navigation, redirect);
  return true;
}

/** The listeners of every tab: a visitor's press on a customers' tab opens sign-in. */
export function authTabPressListeners(tab: {
  navigation: RouterNavigation;
  route: { name: string };
}) {
  const { name } = tab.route;
  const intent = { names: [MAIN_ROUTES.DASHBOARD, name], redirect: { path: tabPath(name) } };
  return {
    tabPress(event: { preventDefault: () => void }) {
      if (runAuthIntentGuard(tab.navigation, intent)) event.preventDefault();
    },
  };
}
