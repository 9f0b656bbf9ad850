/*
 * Parses addresses through the app's linking and checks which screen ends up in focus. A
 * registration link with both a numeric customer id and a token leads to the sign-in, stripped of
 * its parameters.
 */
import { findFocusedRoute } from '@react-navigation/core';
import { linking } from './linking';

/**
 * The login path has to match the app's own, because the redirect parses that path against this
 * config.
 */
const screens = { login: 'login', registration: 'registration' };

function open(path: string) {
  const state = linking.getStateFromPath(path, { screens });
  return state && findFocusedRoute(state);
}

test.each([
  ['/registration?customerId=201&token=R201', { name: 'login' }],
  ['registration?token=R201&customerId=201&btag=partner', { name: 'login' }],
  ['/registration?customerId=abc&token=R201', { name: 'registration' }],
  ['/registration?customerId=201', { name: 'registration' }],
  ['/registration?customerId=201&token=', { name: 'registration' }],
  ['/registration', { name: 'registration' }],
])('%s opens %j', (path, screen) => {
  expect(open(path)).toMatchObject(screen);
  if (screen.name === 'login') expect(open(path)?.params).toBeUndefined();
});
