import { AUTH_STATUS, type AuthState } from './authStore';
import { ProfileData } from './schemas';

export const isSignedInSelector = ({ status, token }: AuthState) =>
  status === AUTH_STATUS.SIGN_IN && Boolean(token);

/** True only in the one turn between a sign-out and its reset; a visitor is not signed out. */
export const isSignedOutSelector = ({ status }: AuthState) => status === AUTH_STATUS.SIGN_OUT;

export const tokenSelector = ({ token }: AuthState) => token;

export const customerIdSelector = ({ user }: AuthState) => user?.customerId;

export const userProfileSelector = ({ user }: AuthState) => ProfileData.parse(user);

export const userNameSelector = ({ user }: AuthState) => ({
  firstName: user?.firstName,
  lastName: user?.lastName,
});

export const sessionStartSelector = ({ user }: AuthState) => user?.sessionStart;

export const pendingRedirectSelector = ({ pendingRedirect }: AuthState) => pendingRedirect;
