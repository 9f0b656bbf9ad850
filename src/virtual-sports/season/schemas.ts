/*
 * Describes the season replies that are accepted from the server and gives the season its type.
 * The `type` field picks the variant, and a reply that fits none fails the parse as a whole.
 */
import { z } from 'zod';
import { optionalFields } from '@/kit/data';
import { NameObject } from '@/offer/records';
import { WEBSOCKET_RESPONSE_MESSAGE_TYPES as REPLY } from '@/vocabulary';

const VirtualSeasonRound = z.object({
  roundId: z.string(),
  // The server names a round by a bare text, such as "7", or in each language.
  name: z.union([NameObject, z.string().transform((name): NameObject => ({ name }))]),
  ...optionalFields({ startTime: z.string() }),
});

const VirtualSeason = z.object({ rounds: z.array(VirtualSeasonRound) });
export type VirtualSeason = z.infer<typeof VirtualSeason>;

const VirtualActiveSeasonBaseEntity = z.object({ subscriptionId: z.string(), path: z.string() });

/**
 * Only the plain reply may say null, meaning that there is no season; an activation or a round
 * update with a null item is rejected.
 */
export const VirtualActiveSeasonWebSocketResponses = z.discriminatedUnion('type', [
  VirtualActiveSeasonBaseEntity.extend({
    type: z.literal(REPLY.R_ACTIVE_SEASON),
    item: VirtualSeason.nullable(),
  }),
  VirtualActiveSeasonBaseEntity.extend({
    type: z.literal([REPLY.R_ACTIVE_SEASON_ACTIVATE, REPLY.R_ACTIVE_SEASON_ROUND_UPDATED]),
    item: VirtualSeason,
  }),
  VirtualActiveSeasonBaseEntity.extend({ type: z.literal(REPLY.R_ACTIVE_SEASON_DEACTIVATE) }),
]);
