import { useEffect } from 'react';
import { useUserQuery } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { keepTrying } from '@/kit/keepTrying';
import { getQueryClient } from '@/kit/query';
import { fetchRunningOffer } from '@/session/balance';
import { useBetSlipStore } from '../slip/store';
import { betSlipIsFreeBetSelector } from './selectors';

export const ACTIVE_FREEBETS_KEY = 'active_freebets';

/** The id of the customer's running free bet; null for none, nothing while nobody knows. */
export const useActiveFreebets = () =>
  useUserQuery({
    queryKey: [ACTIVE_FREEBETS_KEY],
    queryFn: fetchActiveFreebetId,
    errorCodes: () => ({ default: 'vm_common:account.bonuses.toast.freebetError' }),
  });

/** A free bet is chosen, and its id is not known: a choice outlives a restart, the id does not. */
export function useIsFreebetMissing() {
  const { data } = useActiveFreebets();
  return useBetSlipStore(betSlipIsFreeBetSelector) && !data;
}

/** A chosen free bet cannot be placed without its id: asks on once the query has given up. */
export function useFreebetRetry() {
  const { isError } = useActiveFreebets();
  const isWanted = useIsFreebetMissing() && isError;
  useEffect(() => (isWanted ? keepTrying(fillInFreebet) : undefined), [isWanted]);
}

// Not through the query: each attempt would be told again.
async function fillInFreebet() {
  const key = getKey();
  getQueryClient().setQueryData(key, await fetchActiveFreebetId());
}

/** What `useActiveFreebets` last found for this session. Fetches nothing. */
export const betSlipGetFreebet = (): string | null =>
  getQueryClient().getQueryData<number | null>(getKey())?.toString() ?? null;

const getKey = () => [ACTIVE_FREEBETS_KEY, useAuthStore.getState().token];

async function fetchActiveFreebetId() {
  const running = await fetchRunningOffer({ isBonus: false });
  if (!running) return null;
  if (!running.offerId) throw new Error('The running free bet has no id');
  return running.offerId;
}
