/*
 * Runs the passkey flows through the real hooks and requests against a test operator, with only
 * the device's dialog and the permission modal mocked. The main rule under test is that a late
 * answer never replaces the session of somebody who signed in meanwhile. overtakeAt creates that
 * race at a chosen request, and the last group repeats it for a sign-in by password that offers a
 * passkey.
 */
import { useAuthStore } from '@/app/auth';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { resolveModal, topModalKeySelector, useModalsStore } from '@/kit/modals';
import { useToastStore } from '@/kit/toasts';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { eventually } from '@/testing/mount';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { useSignIn } from '../sign-in/useSignIn';
import { finishRegistration, startRegistration } from './api';
import { usePassKeySignIn } from './usePassKeySignIn';

const KEY = { id: 'key of jan' };
/**
 * Jest moves the mock below above the imports and lets its factory use outer names only if they
 * begin with "mock". The arrow functions read the variable when called, by which time it is set.
 */
const mockDialog = jest.fn();
jest.mock('react-native-passkeys', () => ({
  isSupported: () => true,
  get: () => mockDialog(),
  create: () => mockDialog(),
}));
jest.mock('./LoginPassKeyPermissionModal', () => ({ LoginPassKeyPermissionModal: () => null }));

const operator = withOperator();

/**
 * The operator needs the full path, while the functions in api.ts name only what follows this
 * prefix.
 */
const ACCOUNT = '/rest/kelvaro';
const signedInLogin = () => useAuthStore.getState().user?.login;
const signOut = () => useAuthStore.setState({ token: null, status: 'idle', user: null });

/**
 * Enrols through the API itself, without the offer or the dialog, and signs out so that the
 * passkey has a session to open.
 */
async function enrolJan() {
  await signIn('jan');
  const start = await startRegistration('jan');
  if (start === 'refused' || !start.response) throw new Error('No enrolment');
  await finishRegistration(start.response, KEY, useAuthStore.getState().token ?? '');
  signOut();
}

/** The first answer of `path` is late, and anna has signed in when it comes. */
async function overtakeAt(path: string, request: () => Promise<unknown>) {
  const asked = async () => (await operator.control.requests({ path: ACCOUNT + path })).length;
  const before = await asked();
  await operator.control.fail({ path: ACCOUNT + path, delay: 300 });
  const running = request();
  // Anna may start only when the late request has reached the operator; sooner, she would not
  // overtake it at this step.
  await eventually(async () => expect(await asked()).toBe(before + 1));
  await signIn('anna');
  await running;
}

test('a passkey signs in, but not over somebody who was faster with a password', async () => {
  await enrolJan();
  const request = await mountHook(usePassKeySignIn);
  const signInAsJan = (isWanted = true) =>
    request().mutateAsync({ username: 'jan', isWanted: () => isWanted });

  // Anna signs in while the dialog is open, so the key comes back to a sign-in that is already
  // overtaken.
  mockDialog.mockImplementationOnce(async () => {
    await signIn('anna');
    return KEY;
  });
  await signInAsJan();
  expect(signedInLogin()).toBe('anna');
  await signInAsJan();
  // With anna signed in, the second try must not open the dialog at all.
  expect(mockDialog).toHaveBeenCalledTimes(1);

  signOut();
  // This answer outlasts the unwanted try, which returns before the dialog, and serves the one
  // after it.
  mockDialog.mockResolvedValueOnce(KEY);
  // The customer has left the login screen before the device could ask.
  await signInAsJan(false);
  expect(signedInLogin()).toBeUndefined();
  await signInAsJan();
  expect(signedInLogin()).toBe('jan');
});

test.each([
  '/biometric/startAuthentication',
  '/biometric/finishAuthentication',
  '/customer/session/loginWithDeviceCode',
])('whoever signs in while %s is late stays signed in', async (path) => {
  await enrolJan();
  mockDialog.mockResolvedValue(KEY);
  const request = await mountHook(usePassKeySignIn);
  await overtakeAt(path, () => request().mutateAsync({ username: 'jan', isWanted: () => true }));
  expect(signedInLogin()).toBe('anna');
});

describe('a sign-in by password that offers a passkey', () => {
  const jan = { login: 'jan', password: 'Haslo1!a' };
  const acceptOffer = async () => {
    await eventually(() =>
      expect(topModalKeySelector(useModalsStore.getState())).toBe('passKey-modal'),
    );
    resolveModal(true);
  };

  beforeEach(() => {
    signOut();
    // A login saved as enrolled, or a refusal, left by an earlier test would keep the offer from
    // appearing.
    localStorage.clear();
    useFeaturesStore.setState({ features: { [FEATURES.PASS_KEY_ENABLED]: 'true' } });
    mockDialog.mockResolvedValue(KEY);
  });

  // The flag tells whether the modal opens before the late step. In the first two cases anna is in
  // before any offer, so waiting for the modal would fail.
  test.each([
    ['/customer/session/login', false],
    ['/biometric/startRegistration', false],
    ['/biometric/finishRegistration', true],
  ])('is overtaken while %s is late', async (path, isOffered) => {
    const request = await mountHook(useSignIn);
    await overtakeAt(path, async () => {
      const signingIn = request().mutateAsync(jan);
      if (isOffered) await acceptOffer();
      await signingIn;
    });
    expect(signedInLogin()).toBe('anna');
  });

  test('is not followed by an error when the passkey could not be saved', async () => {
    forgetRecordedCalls();
    await operator.control.fail({ path: `${ACCOUNT}/biometric/finishRegistration`, drop: 'after' });
    const request = await mountHook(useSignIn);
    // Not awaited yet: the offer appears while the sign-in is still running, and must be answered
    // for it to end.
    const signingIn = request().mutateAsync(jan);
    await acceptOffer();
    await signingIn;
    expect(signedInLogin()).toBe('jan');
    expect(useToastStore.getState().toasts).toEqual([]);
    expect(recordedCalls('reporter', 'captureException')).toHaveLength(1);
  });
});
