import type { AxiosResponse } from 'axios';
import { X_ODDS_SESSION } from '@/app/account';
import { NewSession, useAuthStore } from '@/app/auth';

/** The customer is in the body and the token in a header. Throws when either is missing. */
export function readLoginAnswer({ data, headers }: AxiosResponse<object | undefined>): NewSession {
  return NewSession.parse({ ...data, token: headers[X_ODDS_SESSION] || undefined });
}

export function startSession({ token, ...user }: NewSession): void {
  useAuthStore.getState().signIn(token, user);
}
