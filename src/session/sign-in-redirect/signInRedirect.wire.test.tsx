import {
  getStateFromPath,
  type NavigatorScreenParams,
  type ParamListBase,
} from '@react-navigation/core';
import { initialState, useAuthStore } from '@/app/auth';
import { WEBAPP_DOMAIN } from '@/app/endpoints';
import { UnifiedRouterContext } from '@/app/router';
import type { NavigationTarget } from '@/app/routes';
import { mount } from '@/testing/mount';
import { runAuthIntentGuard } from './authIntentGuard';
import { PendingRedirectOnSignIn } from './PendingRedirectOnSignIn';
import { resolveTargetRouteNames } from './routeChains';

const screens = {
  dashboard: { screens: { live: 'live', 'my-bets': 'my-bets' } },
  user: { screens: { deposit: 'profile/deposit' } },
  auth: { screens: { registration: 'registration' } },
};
const dispatch = jest.fn();

function isStopped(target: NavigationTarget) {
  const names = resolveTargetRouteNames(target, (path) =>
    getStateFromPath<Record<string, NavigatorScreenParams<ParamListBase>>>(path, { screens }),
  );
  return runAuthIntentGuard({ dispatch, canGoBack: () => true }, { names, redirect: target });
}

const signIn = () =>
  useAuthStore.setState({ status: 'signIn', token: 'S101', pendingRedirect: null });

beforeEach(() => useAuthStore.setState(initialState));

test.each([
  [{ path: '/my-bets' }, true],
  [{ path: `${WEBAPP_DOMAIN}/profile/deposit` }, true],
  [{ path: { desktop: '/live', mobile: 'dashboard//calendar/' } }, true],
  [{ path: '/live' }, false],
  [{ path: '/no-such-page' }, false],
  [{ path: `${WEBAPP_DOMAIN}/my-bets`, useExternalNavigate: true }, false],
  [{ path: '/my-bets', back: true }, false],
])('a visitor on the way to %j is stopped: %j; a customer never is', (target, expected) => {
  expect(isStopped(target)).toBe(expected);
  expect(useAuthStore.getState().pendingRedirect).toEqual(expected ? target : null);
  signIn();
  expect(isStopped(target)).toBe(false);
});

test('a link to the registration leads a customer home', () => {
  expect(isStopped({ path: '/registration' })).toBe(false);
  signIn();
  expect(isStopped({ path: '/registration' })).toBe(true);
  expect(dispatch.mock.lastCall[0].payload).toMatchObject({
    name: 'dashboard',
    params: { screen: 'popular' },
  });
});

test('a sign-in follows the last target that was stopped, once', async () => {
  const router = jest.fn();
  await mount(
    <UnifiedRouterContext value={router}>
      <PendingRedirectOnSignIn />
    </UnifiedRouterContext>,
  );
  isStopped({ path: '/my-bets' });
  isStopped({ path: '/profile/deposit' });
  signIn();
  useAuthStore.setState(initialState);
  signIn();
  expect(router.mock.calls).toEqual([[{ path: '/profile/deposit' }]]);
});
