import type { QueryKey } from '@tanstack/react-query';
import { tokenSelector, useAuthStore } from '../auth';

/** Ends a cache key with the session token, so that no customer is shown another one's data. */
export function useSessionKey(key: QueryKey): { sessionKey: QueryKey; hasSession: boolean } {
  const token = useAuthStore(tokenSelector);
  return { sessionKey: token ? [...key, token] : key, hasSession: Boolean(token) };
}
