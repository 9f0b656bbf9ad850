import { useAuthStore } from '@/app/auth';
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { finishRegistration, startRegistration } from './api';
import { usePassKeySignIn } from './usePassKeySignIn';

const KEY = { id: 'key of jan' };
const mockDialog = jest.fn();
jest.mock('react-native-passkeys', () => ({ isSupported: () => true, get: () => mockDialog() }));

withOperator();

const signedInLogin = () => useAuthStore.getState().user?.login;

async function enrolJan() {
  await signIn('jan');
  const start = await startRegistration('jan');
  if (start === 'refused' || !start.response) throw new Error('No enrolment');
  await finishRegistration(start.response, KEY, useAuthStore.getState().token ?? '');
  useAuthStore.setState({ token: null, status: 'idle', user: null });
}

test('a passkey signs in, but not over somebody who was faster with a password', async () => {
  await enrolJan();
  const request = await mountHook(usePassKeySignIn);
  const signInAsJan = (isWanted = true) =>
    request().mutateAsync({ username: 'jan', isWanted: () => isWanted });

  mockDialog.mockImplementationOnce(async () => {
    await signIn('anna');
    return KEY;
  });
  await signInAsJan();
  expect(signedInLogin()).toBe('anna');
  await signInAsJan();
  expect(mockDialog).toHaveBeenCalledTimes(1);

  useAuthStore.setState({ token: null, status: 'idle', user: null });
  mockDialog.mockResolvedValueOnce(KEY);
  // The customer has left the login screen before the device could ask.
  await signInAsJan(false);
  expect(signedInLogin()).toBeUndefined();
  await signInAsJan();
  expect(signedInLogin()).toBe('jan');
});
