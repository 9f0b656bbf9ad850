import { UserApiClient, useUserMutation } from '@/app/account';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { PasskeyClient } from '@/platform/passkeys';
import { readLoginAnswer, startSession } from '../sign-in/startSession';
import { finishAuthentication, startAuthentication } from './api';
import { enrolledLogin } from './enrolledLogin';

export function usePassKeySignIn() {
  return useUserMutation({ mutationKey: ['passKeySignIn'], mutationFn: signInWithPassKey });
}

/**
 * The passkey sign-in starts by itself. Meanwhile the customer may have signed in by password,
 * perhaps to another account.
 */
const isOvertaken = () => isSignedInSelector(useAuthStore.getState());

async function signInWithPassKey({ username }: { username: string }): Promise<void> {
  const start = await startAuthentication(username);
  if (start === 'refused') return enrolledLogin.forget();
  if (isOvertaken()) return;

  // Mostly the customer has closed the device's dialog, which needs no message.
  const assertion = await PasskeyClient.get(start.publicKeyCredentialRequestOptions).catch(
    (failure) => console.warn('PASS_KEY_LOGIN_ERROR', failure),
  );
  if (!assertion || isOvertaken()) return;

  const code = await finishAuthentication(start.requestId, assertion);
  const path = '/customer/session/loginWithDeviceCode/device-code';
  startSession(readLoginAnswer(await UserApiClient.post(path, { code })));
}
