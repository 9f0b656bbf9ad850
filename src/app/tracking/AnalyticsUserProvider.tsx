/*
 * Keeps the user id of the analytics SDK in step with the session, and logs a login or a logout
 * when the customer changes.
 */
import { useEffect, useRef } from 'react';
import { customerIdSelector, useAuthStore } from '../auth';
import { setAnalyticsUserId } from './events/sendEvent';
import { TrackingManager } from './events/trackingManager';

export function AnalyticsUserProvider() {
  const customerId = useAuthStore(customerIdSelector);
  const email = useAuthStore((session) => session.user?.email);
  const announcedId = useRef<number>(undefined);

  useEffect(() => {
    setAnalyticsUserId(customerId ? String(customerId) : null);
    // The effect also runs when only the email changes, which must not count as another login. The
    // ref starts as undefined, so a launch without a customer logs no logout.
    if (customerId === announcedId.current) return;
    announcedId.current = customerId;
    if (customerId) TrackingManager.logLoginSuccess({ memberId: customerId, email });
    else TrackingManager.logLogout();
  }, [customerId, email]);

  return null;
}
