import { useAuthStore } from './authStore';
import { customerIdSelector } from './selectors';

/**
 * Whether an outcome is not for the eyes of whoever uses the app now. Somebody who has been signed
 * out meanwhile still learns how their request ended; the next customer does not.
 */
export function isForAnother(customerId: number | undefined): boolean {
  const presentId = customerIdSelector(useAuthStore.getState());
  return customerId !== undefined && presentId !== undefined && customerId !== presentId;
}
