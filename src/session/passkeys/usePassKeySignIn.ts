import { UserApiClient, useUserMutation } from '@/app/account';
import { PasskeyClient } from '@/platform/passkeys';
import { attemptSignIn } from '../sign-in/attemptSignIn';
import { readLoginAnswer, startSession } from '../sign-in/startSession';
import { finishAuthentication, startAuthentication } from './api';
import { enrolledLogin } from './enrolledLogin';

export function usePassKeySignIn() {
  return useUserMutation({
    mutationKey: ['passKeySignIn'],
    mutationFn: (request: PassKeySignIn) =>
      attemptSignIn((isOvertaken) => signInWithPassKey(request, isOvertaken)),
  });
}

interface PassKeySignIn {
  username: string;
  /** Whether the customer still looks at the login screen. */
  isWanted: () => boolean;
}

async function signInWithPassKey(
  { username, isWanted }: PassKeySignIn,
  isOvertaken: () => boolean,
): Promise<void> {
  const start = await startAuthentication(username);
  if (start === 'refused') return enrolledLogin.forget(username);
  // It starts by itself: the device's dialog must not open over another screen, nor over a sign-in
  // by password.
  if (isOvertaken() || !isWanted()) return;

  // Mostly the customer has closed the device's dialog, which needs no message.
  const assertion = await PasskeyClient.get(start.publicKeyCredentialRequestOptions).catch(
    (failure) => console.warn('PASS_KEY_LOGIN_ERROR', failure),
  );
  if (!assertion || isOvertaken()) return;

  const code = await finishAuthentication(start.requestId, assertion);
  if (isOvertaken()) return;
  const path = '/customer/session/loginWithDeviceCode/device-code';
  const session = readLoginAnswer(await UserApiClient.post(path, { code }));
  if (!isOvertaken()) startSession(session);
}
