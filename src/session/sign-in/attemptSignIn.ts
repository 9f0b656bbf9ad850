import { isSignedInSelector, useAuthStore } from '@/app/auth';

type SignIn = (isOvertaken: () => boolean) => Promise<void>;

let passwordSignIns = 0;

/**
 * On a slow line the customer may go back and sign in once more, perhaps to another account. A sign-in
 * that is overtaken so must not change the session when its answer comes, and its failure is not told.
 */
export async function attemptSignIn(signIn: SignIn, { isByPassword = false } = {}): Promise<void> {
  if (isByPassword) passwordSignIns++;
  const attempt = passwordSignIns;
  const isOvertaken = () =>
    attempt !== passwordSignIns || isSignedInSelector(useAuthStore.getState());

  try {
    await signIn(isOvertaken);
  } catch (error) {
    if (!isOvertaken()) throw error;
  }
}
