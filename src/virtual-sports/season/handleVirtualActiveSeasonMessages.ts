/*
 * Sorts the server's season replies into the virtual sports store: a cheap check of the type, then
 * the full parse, then one store action by kind. True means the message was dealt with here; false
 * leaves it to others.
 */
import { isRecord, recordByRecord } from '@/kit/data';
import {
  decodeSportHierarchyPath,
  isRacingVirtualSport,
  WEBSOCKET_RESPONSE_MESSAGE_TYPES as REPLY,
} from '@/vocabulary';
import { useVirtualSportsStore } from '../store';
import { VirtualActiveSeasonWebSocketResponses } from './schemas';

const Reply = recordByRecord(VirtualActiveSeasonWebSocketResponses);

/** Replies are matched by their path, whichever question they answer. */
export function handleVirtualActiveSeasonMessages(message: unknown): boolean {
  // Every price of the live list passes here, and must not cost a failed parse.
  const type = isRecord(message) && message.type;
  if (typeof type !== 'string' || !type.startsWith(REPLY.R_ACTIVE_SEASON)) return false;
  const reply = Reply.safeParse(message).data;
  if (!reply) return false;

  const store = useVirtualSportsStore.getState();
  if (reply.type === REPLY.R_ACTIVE_SEASON_DEACTIVATE) {
    store.removeSeason(reply.path);
  } else if (reply.type === REPLY.R_ACTIVE_SEASON_ROUND_UPDATED) {
    store.updateSeasonRounds(reply.path, reply.item);
  } else if (reply.item) {
    store.setSeason(reply.path, reply.item);
  } else {
    // For matches the season in the store is left as it is, and only its absence is noted.
    if (!isRacingVirtualSport(decodeSportHierarchyPath(reply.path).sportNodeId)) {
      store.noteNoSeason(reply.path);
      return false;
    }
    // While a racing sport is active, `clearSeason` keeps the chosen race, so the next line drops
    // it.
    store.clearSeason();
    store.setActiveRoundId(null);
  }
  return true;
}
