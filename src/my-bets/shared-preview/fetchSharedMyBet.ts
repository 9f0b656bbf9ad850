import { WEBAPP_PREVIEW_BETSLIP_URL_BY_ID } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { readSharedBet, type SharedBetOutcome } from './sharedBet';

/** Anybody may read a bet by its id. */
export async function fetchSharedMyBet(id: string): Promise<SharedBetOutcome> {
  // Encoding leaves dots alone, and as a segment these two would lead to another path.
  if (id === '.' || id === '..') return { type: 'NO_DATA' };
  return readSharedBet((await sendToGateway(WEBAPP_PREVIEW_BETSLIP_URL_BY_ID(id))).data);
}
