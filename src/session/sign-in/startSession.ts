import type { AxiosResponse } from 'axios';
import { X_ODDS_SESSION } from '@/app/account';
import { LoginData, useAuthStore } from '@/app/auth';

/** The customer is in the body and the token in a header. Throws when either is incomplete. */
export function readLoginAnswer({ data, headers }: AxiosResponse<object | undefined>): LoginData {
  return LoginData.parse({ ...data, token: headers[X_ODDS_SESSION] || undefined });
}

/** The balance is left out: from now on it comes over the socket. */
export function startSession(login: LoginData): void {
  const { token, balance: _balance, currencyCode: _currencyCode, ...user } = login;
  useAuthStore.getState().signIn(token, user);
}
