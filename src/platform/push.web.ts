import type * as Phone from './push';
import { createRecorder } from './recorder';

let permission: Phone.PushPermission = 'default';

/** Stands in for a customer who has not been asked yet, and agrees. */
export const push = createRecorder<typeof Phone.push>('push', {
  getPermissionStatus: () => ({ NotDetermined: 0, Denied: 1, Authorized: 2 }),
  getPermission: () => Promise.resolve(permission),
  requestPermission: () => {
    permission = 'granted';
    return Promise.resolve(true);
  },
});
