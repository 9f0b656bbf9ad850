import { useQuery } from '@tanstack/react-query';
import { fetchSharedMyBet } from './fetchSharedMyBet';
import type { SharedBetOutcome } from './sharedBet';

const FAILED: SharedBetOutcome = { type: 'ERROR' };

/** No outcome until the gateway has answered. It needs no session, so the key holds no token. */
export function useSharedMyBet(id: string) {
  const { data, isError, refetch } = useQuery({
    queryKey: ['sharedMyBet', id],
    queryFn: () => fetchSharedMyBet(id),
  });
  return { outcome: isError ? FAILED : data, retry: refetch };
}
