/*
 * Describes the changes that can reach a stored event, as a checked union of updates and a plain
 * envelope that ties a list of them to one event id.
 */
import { z } from 'zod';
import { type EventID, DELTA_UPDATES_TYPES as UPDATE } from '@/vocabulary';
import { marketCounters, MarketRecord } from './eventItem';
import { Fixture, Mappings } from './fixture';
import { MatchInfo } from './matchInfo';

/**
 * The `type` literal picks the one shape to check against, and an unknown type fails. Null is
 * accepted for matchInfo and mappings, but leaving them out is not.
 */
export const EventUpdate = z.discriminatedUnion('type', [
  z.object({ type: z.literal(UPDATE.MARKETS_UPDATED), updatedMarkets: z.array(MarketRecord) }),
  z.object({
    type: z.literal(UPDATE.MARKET_STATE_UPDATED),
    marketId: z.string(),
    marketState: MarketRecord.shape.state,
  }),
  z.object({
    type: z.literal(UPDATE.RESULT_UPDATED),
    marketId: z.string(),
    marketType: z.string(),
  }),
  z.object({ type: z.literal(UPDATE.MATCH_INFO_UPDATED), matchInfo: MatchInfo.nullable() }),
  z.object({ type: z.literal(UPDATE.FIXTURE_UPDATED), fixture: Fixture }),
  z.object({ type: z.literal(UPDATE.CLIENT_MARKET_COUNT_UPDATED), ...marketCounters }),
  z.object({ type: z.literal(UPDATE.MAPPINGS_UPDATED), mappings: Mappings.nullable() }),
  z.object({ type: z.literal(UPDATE.BETTABLE_UPDATED), bettable: z.boolean() }),
]);
export type EventUpdate = z.infer<typeof EventUpdate>;

export interface EventDelta {
  id: EventID;
  version?: number | null;
  updates: EventUpdate[];
}
