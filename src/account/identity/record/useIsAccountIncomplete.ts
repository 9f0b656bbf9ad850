import { useEffect } from 'react';
import { z } from 'zod';
import { customerIdSelector, isSignedInSelector, useAuthStore } from '@/app/auth';
import { createPersistedStore } from '@/kit/state';
import { useKycData } from './useKycData';

interface IncompleteAccountState {
  /** The customer whose account was not active when this was last known. */
  customerId: number | null;
}

const useIncompleteAccountStore = createPersistedStore<IncompleteAccountState>(
  {
    name: 'incomplete-account',
    schema: z.object({ customerId: z.number().nullable() }),
    pick: ({ customerId }) => ({ customerId }),
  },
  () => ({ customerId: null }),
);

/**
 * Whether something is still missing before the account is active. Until the answer comes, what was
 * last known holds: else a page that says so would move down at each start. Of a customer who is new
 * on this phone nothing is known, and nobody is told to finish what may be done.
 */
export function useIsAccountIncomplete() {
  const isSignedIn = useAuthStore(isSignedInSelector);
  const customerId = useAuthStore(customerIdSelector);
  const { accountStatus: isActive } = useKycData();
  const wasIncomplete = useIncompleteAccountStore((last) => last.customerId === customerId);

  useEffect(() => {
    if (isActive === undefined || !customerId) return;
    useIncompleteAccountStore.setState({ customerId: isActive ? null : customerId });
  }, [isActive, customerId]);

  return isSignedIn && (isActive === undefined ? wasIncomplete : !isActive);
}
