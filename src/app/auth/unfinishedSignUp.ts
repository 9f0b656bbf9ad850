import type { z } from 'zod';
import { createStore } from '@/kit/state';
import { useAuthStore } from './authStore';
import { AuthLoginData } from './schemas';
import { isSignedInSelector } from './selectors';

/** An account whose registration has not been completed, and the token that lets one go on with it. */
export type UnfinishedSignUp = z.infer<typeof AuthLoginData>;

/** From the answer to a sign-in, or from a link. */
export function readUnfinishedSignUp(data: unknown): UnfinishedSignUp | undefined {
  const signUp = AuthLoginData.safeParse(data).data;
  return signUp?.customerId && signUp.token ? signUp : undefined;
}

/**
 * The registration to go on with: that of the customer who has just given its password. It is kept in
 * memory only. From an address, anybody could lead others into their own registration.
 */
export const useUnfinishedSignUp = createStore<{ signUp?: UnfinishedSignUp }>(() => ({}));

export function goOnWithSignUp(signUp: UnfinishedSignUp | undefined) {
  // The message that offers it may outlast the next sign-in.
  if (!isSignedInSelector(useAuthStore.getState())) useUnfinishedSignUp.setState({ signUp });
}
