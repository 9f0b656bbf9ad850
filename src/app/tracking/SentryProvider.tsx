/*
 * Hands the customer's id and email from the session profile to error reporting, or null without
 * an id. The inner component holds the effect.
 */
import { useEffect } from 'react';
import { setUser } from '@/kit/reporting';
import { useAuthStoreWithEq, userProfileSelector } from '@/session/store';

export function SentryUserProvider() {
  const { customerId, email } = useAuthStoreWithEq(userProfileSelector);
  return <SentryProvider id={customerId} email={email} />;
}

function SentryProvider({ id, email }: { id?: number | null; email?: string }) {
  useEffect(() => setUser(id ? { id: String(id), email } : null), [id, email]);
  return null;
}
