import { UserApiClient, useUserMutation, type ErrorCodes } from '@/app/account';
import { goOnWithSignUp, type LoginFormSchema, readUnfinishedSignUp } from '@/app/auth';
import { AUTH_ROUTES } from '@/app/routes';
import { usePassKeyRegistration } from '../passkeys/usePassKeyRegistration';
import { attemptSignIn } from './attemptSignIn';
import { getDevice } from './device';
import { readLoginAnswer, startSession } from './startSession';

/** The toast's link is the only way on. Enough to hear the message and to reach it by a switch. */
const UNFINISHED_MS = 20_000;

const errorCodes: ErrorCodes = (data) => {
  const finishRegistration = {
    text: 'vm_core:core.authErrorsAction.completeRegistration',
    href: AUTH_ROUTES.REGISTRATION.path,
    callback: () => goOnWithSignUp(readUnfinishedSignUp(data)),
    hideOnPress: true,
  };
  return {
    421: 'vm_common:kpx.login.errorCodes.invalidCustomerSession',
    423: 'vm_common:kpx.login.errorCodes.invalidCustomerSession',
    807: [
      'vm_core:core.authErrors.notFullyRegistered',
      { links: { 0: finishRegistration }, duration: UNFINISHED_MS },
    ],
  };
};

/** Pending until the passkey offer, if one is due, has been answered. */
export function useSignIn() {
  const { mutateAsync: offerPassKey } = usePassKeyRegistration();

  return useUserMutation({
    mutationKey: ['signIn'],
    errorCodes,
    mutationFn: ({ login, password }: LoginFormSchema) =>
      attemptSignIn(
        async (isOvertaken) => {
          const body = { login, password, ...getDevice() };
          const answer = await UserApiClient.post('/customer/session/login', body);
          const session = readLoginAnswer(answer);
          const { login: username, token } = session;
          if (username) await offerPassKey({ username, token, isOvertaken });
          if (!isOvertaken()) startSession(session);
        },
        { isByPassword: true },
      ),
  });
}
