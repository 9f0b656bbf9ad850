/*
 * Plays several app launches over one shared `localStorage` and checks what of a session outlives
 * each. A launch loads the auth module anew, so its store starts from what an earlier one saved,
 * while fake timers hold back the reset that a sign-out schedules.
 */
import type * as Store from '.';

const jan = {
  customerId: 101,
  login: 'jan',
  firstName: 'Jan',
  lastName: 'Nowak',
  email: 'jan@example.com',
  mobileNumber: '600700801',
  language: 'pl',
  countryCode: 'PL',
  sessionStart: 1,
  accountStatus: 1,
};

/**
 * Without the reset of the module registry, `require` would give back the same store with its
 * state still in memory.
 */
function launch() {
  jest.resetModules();
  const store: typeof Store = require('.');
  return { ...store, state: store.useAuthStore.getState };
}

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
});

test('a session is there at the next launch, a parked target is not', () => {
  launch().state().signIn('S101', jan, { path: '/my-bets' });

  const { state, isSignedInSelector, userProfileSelector } = launch();
  expect(isSignedInSelector(state())).toBe(true);
  expect(userProfileSelector(state()).fullName).toBe('Jan Nowak');
  expect(state().pendingRedirect).toBeNull();
});

test('a sign-out lasts one turn and then leaves nothing, also when the app ends meanwhile', () => {
  const { state, initialState } = launch();
  state().signIn('S101', jan);
  state().signOut();
  expect(state()).toMatchObject({ status: 'signOut', token: 'S101' });

  // The timer has not run yet, so this launch reads what was saved during the sign-out itself.
  expect(launch().state()).toMatchObject(initialState);
  expect(localStorage.getItem('tx_auth')).not.toContain('S101');

  jest.runAllTimers();
  expect(state()).toMatchObject(initialState);
});

test('the reset of a sign-out spares a session that began after it', () => {
  const { state } = launch();
  state().signOut();
  state().signIn('S101-2', jan);
  // The late reset finds `signIn` instead of `signOut` and changes nothing.
  jest.runAllTimers();

  expect(state()).toMatchObject({ status: 'signIn', token: 'S101-2' });
});
