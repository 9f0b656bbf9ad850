import { useQuery } from '@tanstack/react-query';
import { WEBAPP_PREVIEW_BETSLIP_URL_BY_ID } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { readSharedBet, type SharedBetOutcome } from './sharedBet';

const FAILED: SharedBetOutcome = { type: 'ERROR' };

/** Nothing until the gateway has answered. It needs no session, so the key holds no token. */
export function useSharedMyBet(id: string) {
  const { data, isError } = useQuery({
    queryKey: ['sharedMyBet', id],
    queryFn: () => fetchSharedMyBet(id),
  });
  return isError ? FAILED : data;
}

async function fetchSharedMyBet(id: string): Promise<SharedBetOutcome> {
  // Encoding leaves dots alone, and as a segment these two would lead to another path.
  if (id === '.' || id === '..') return { type: 'NO_DATA' };
  return readSharedBet((await sendToGateway(WEBAPP_PREVIEW_BETSLIP_URL_BY_ID(id))).data);
}
