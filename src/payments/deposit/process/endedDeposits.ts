import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';

/** Links are about recent deposits. */
const MAX_ENDS = 50;

/** By number: the deposits whose end this phone has told. A link that names one brings no news. */
export const useEndedDeposits = createPersistedStore<{ ids: readonly string[] }>(
  {
    name: 'ended-deposits',
    mayBeOld: true,
    schema: z.object({ ids: z.array(z.string()) }),
    pick: ({ ids }) => ({ ids }),
  },
  () => ({ ids: [] }),
);

export function keepEnd(transactionId: string) {
  useEndedDeposits.setState(({ ids }) => ({ ids: [...ids, transactionId].slice(-MAX_ENDS) }));
}
