import { useUserMutation } from '@/app/account';
import { FEATURES, useNumberFromFeatureFlag } from '@/app/flags';
import { openModalAsync } from '@/kit/modals';
import { captureException } from '@/kit/reporting';
import { PasskeyClient } from '@/platform/passkeys';
import { finishRegistration, startRegistration } from './api';
import { enrolledLogin } from './enrolledLogin';
import { LoginPassKeyPermissionModal } from './LoginPassKeyPermissionModal';
import { hasRefusedLately, PASSKEY_LAST_TIME_DENIED_DAYS, saveUserDenies } from './refusals';
import { usePassKeySupported } from './usePassKeySupported';

interface NewSession {
  username: string;
  token: string;
  /** The customer has signed in once more meanwhile. */
  isOvertaken: () => boolean;
}

/** Offers a passkey to who has just given the right password. No failure here stops the sign-in. */
export function usePassKeyRegistration() {
  const isSupported = usePassKeySupported();
  const pauseDays = useNumberFromFeatureFlag({
    feature: FEATURES.DAYS_PASSKEY_MODAL_TO_SHOW_AGAIN,
    fallbackValue: PASSKEY_LAST_TIME_DENIED_DAYS,
  });

  return useUserMutation({
    mutationKey: ['passKeyRegistration'],
    async mutationFn(session: NewSession) {
      if (!isSupported || (await enrolledLogin.read()) === session.username) return;
      if (!(await hasRefusedLately(session.username, pauseDays))) await offerPassKey(session);
    },
  });
}

async function offerPassKey({ username, token, isOvertaken }: NewSession): Promise<void> {
  // The sign-in has worked, so a red message would only confuse: nobody is told.
  const report = (failure: unknown) =>
    captureException(failure, { tags: { type: '[passKeyRegistration]' } });

  const start = await startRegistration(username).catch(report);
  if (!start || isOvertaken()) return;
  const isAccepted = await openModalAsync('passKey-modal', <LoginPassKeyPermissionModal />);
  if (!isAccepted) return saveUserDenies(username);
  // The account may have a passkey already. If it has none, the next sign-in forgets the login.
  if (start === 'refused') return enrolledLogin.save(username);
  if (!start.response) return;

  const credential = await PasskeyClient.create(start.response.publicKey).catch((failure) =>
    console.warn('PASS_KEY_ERROR', failure),
  );
  if (!credential) return;
  const isEnrolled = await finishRegistration(start.response, credential, token).catch(report);
  if (isEnrolled) await enrolledLogin.save(username);
}
