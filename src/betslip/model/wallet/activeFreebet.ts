import { useUserQuery } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { getQueryClient } from '@/kit/query';
import { fetchOfferList } from '@/session/balance';
import { useBetSlipStore } from '../slip/store';
import { betSlipIsFreeBetSelector } from './selectors';

export const ACTIVE_FREEBETS_KEY = 'active_freebets';

/** The id of the customer's running free bet, or null. */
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

/** What `useActiveFreebets` last found for this session. Fetches nothing. */
export function betSlipGetFreebet(): string | null {
  const key = [ACTIVE_FREEBETS_KEY, useAuthStore.getState().token];
  return getQueryClient().getQueryData<number | null>(key)?.toString() ?? null;
}

async function fetchActiveFreebetId() {
  const { active } = await fetchOfferList({ isBonus: false, size: 1, offset: 0 });
  return active[0]?.offerId || null;
}
