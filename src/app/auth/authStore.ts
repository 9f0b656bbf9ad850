import { z } from 'zod';
import { createPersistedStore, createWithEqFunction } from '@/kit/state';
import type { NavigationTarget } from '../routes';
import { SessionUser } from './schemas';

export const AUTH_STATUS = { IDLE: 'idle', SIGN_OUT: 'signOut', SIGN_IN: 'signIn' } as const;

interface Session {
  token: string | null;
  status: (typeof AUTH_STATUS)[keyof typeof AUTH_STATUS];
  user: SessionUser | null;
  /** Where to go once a sign-in completes. */
  pendingRedirect: NavigationTarget | null;
}

export interface AuthState extends Session {
  signIn: (token: string, user: SessionUser, redirect?: NavigationTarget | null) => void;
  /** Ends the session on this device; it tells the server nothing. */
  signOut: () => void;
  setPendingRedirect: (target: NavigationTarget) => void;
  clearPendingRedirect: () => void;
}

export const initialState: Session = {
  token: null,
  status: AUTH_STATUS.IDLE,
  user: null,
  pendingRedirect: null,
};

// Restores only a session that is signed in: neither an interrupted sign-out, nor a redirect that
// waited for a sign-in.
const SavedSession = z
  .object({ token: z.string().nullable(), status: z.string(), user: SessionUser.nullable() })
  .transform(({ token, status, user }) =>
    status === AUTH_STATUS.SIGN_IN ? { token, status: AUTH_STATUS.SIGN_IN, user } : initialState,
  );

export const useAuthStore = createPersistedStore<AuthState>(
  {
    name: 'tx_auth',
    schema: SavedSession,
    // Removes the token from the device at the sign-out itself. The reset follows one turn later,
    // and the app may be closed before it.
    pick: ({ token, status, user, pendingRedirect }) =>
      status === AUTH_STATUS.SIGN_OUT ? initialState : { token, status, user, pendingRedirect },
  },
  (set, get) => ({
    ...initialState,
    signIn: (token, user, redirect) =>
      set({ token, user, status: AUTH_STATUS.SIGN_IN, pendingRedirect: redirect ?? null }),
    signOut() {
      // For one turn the screens of a signed-in customer do not exist, which closes them.
      set({ status: AUTH_STATUS.SIGN_OUT });
      setTimeout(() => {
        if (get().status === AUTH_STATUS.SIGN_OUT) set(initialState);
      });
    },
    setPendingRedirect: (pendingRedirect) => set({ pendingRedirect }),
    clearPendingRedirect: () => set({ pendingRedirect: null }),
  }),
);

export const useAuthStoreWithEq = createWithEqFunction(useAuthStore);
