import { z } from 'zod';
import { createPersistedStore } from '@/kit/state';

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
