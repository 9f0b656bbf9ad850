/*
 * Tells error reporting the id and email of the signed-in customer, or null when there is none.
 */
import { useEffect } from 'react';
import { setUser } from '@/kit/reporting';
import { customerIdSelector, useAuthStore } from '../auth';

export function SentryUserProvider() {
  const id = useAuthStore(customerIdSelector);
  const email = useAuthStore((session) => session.user?.email);
  useEffect(() => setUser(id ? { id: String(id), email } : null), [id, email]);
  return null;
}
