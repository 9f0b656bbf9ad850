import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/core';
import type { ComponentType, ReactNode } from 'react';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { goBackOrHome } from '@/app/router';
import type { NavigationTarget } from '@/app/routes';
import { useFocusEffect } from '@/kit/focus';
import { sendToSignIn } from './authIntentGuard';
import { focusedRoute } from './routeChains';

type Navigation = NavigationProp<ParamListBase>;

let lastRedirectedRouteKey: string | undefined;

/** Shows its children to customers only, however the screen was reached: link, push or back. */
export function ProtectedRoute({ children }: { children: ReactNode }) {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const isSignedIn = useAuthStore(isSignedInSelector);

  useFocusEffect(() => admit(navigation, key, isSignedIn), [navigation, key, isSignedIn]);

  return isSignedIn ? children : null;
}

export function withProtectedRoute<Props extends object>(Screen: ComponentType<Props>) {
  return function ProtectedScreen(props: Props) {
    return (
      <ProtectedRoute>
        <Screen {...props} />
      </ProtectedRoute>
    );
  };
}

function admit(navigation: Navigation, routeKey: string, isSignedIn: boolean): void {
  const cameBackFromSignIn = lastRedirectedRouteKey === routeKey;
  lastRedirectedRouteKey = undefined;
  if (isSignedIn) return;

  // Opening sign-in again would trap a visitor who has just left it.
  if (cameBackFromSignIn) return goBackOrHome(navigation);
  lastRedirectedRouteKey = routeKey;
  sendToSignIn(navigation, targetOfFocusedScreen(navigation));
}

/** Asks each navigator on the way up: the root's own state learns of new inner ones only later. */
function targetOfFocusedScreen(navigation: Navigation): NavigationTarget {
  const names = [];
  for (let level: Navigation | undefined = navigation; level; level = level.getParent()) {
    names.unshift(focusedRoute(level.getState())?.name);
  }
  const params = Object.entries(focusedRoute(navigation.getState())?.params ?? {}).filter(
    ([name]) => name !== 'screen' && name !== 'params',
  );
  return {
    path: names.join('/'),
    ...(params.length > 0 && { params: Object.fromEntries(params) }),
  };
}
