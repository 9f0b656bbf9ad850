import { useAuthStore } from './authStore';
import { customerIdSelector } from './selectors';

/**
 * Whether an outcome must be hidden from the present user. A customer who has just been signed out
 * still learns how their request ended; the next customer does not.
 */
export function isForAnother(customerId: number | undefined): boolean {
  const presentId = customerIdSelector(useAuthStore.getState());
  return customerId !== undefined && presentId !== undefined && customerId !== presentId;
}
