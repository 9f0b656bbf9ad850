/*
 * Describes the socket's data as far as the normalisers read it, with a type of the same name
 * inferred from each exported schema. `WireItem` extends `WireEventUpdate`, so a full event and an
 * update share their fixture and counter fields. `gatherReply` builds its checks from these
 * schemas and passes `MARKET_LISTS` along with them.
 */
import { z } from 'zod';
import { listOf } from '@/kit/data';
import { NameObject, Texts } from '../records/name';

// Only what the normalisers walk through or work with is checked here. Values that they merely copy
// are checked once, in the finished state.

const copied = z.unknown().optional();
/**
 * Null and a missing value pass as well as a string; a number does not.
 */
const text = z.string().nullish();
/**
 * Loose, so fields not named here pass with type `unknown`; `getMatchInfoData` finds them by
 * looping over the keys.
 */
const group = z.looseObject({});

export const WireFixture = z.object({
  eventName: NameObject.nullish(),
  competitors: z
    .array(z.object({ id: copied, name: NameObject.nullish(), homeAway: copied }))
    .nullish(),
  startTime: text,
  expectedResultingTime: text,
  isFantasy: copied,
  isLive: copied,
  isOutright: copied,
  isVirtual: copied,
  sportNodeId: text,
  categoryNodeId: text,
  competitionNodeId: text,
  path: z
    .object({
      sportId: copied,
      categoryId: copied,
      competitionId: copied,
      seasonId: copied,
      roundName: text,
    })
    .nullish(),
});
export type WireFixture = z.infer<typeof WireFixture>;

/**
 * Extending `group` keeps the objects loose, while the nested parts that the normaliser opens by
 * name get a shape.
 */
export const WireMatchInfo = z.object({
  eventStatus: copied,
  matchStatus: copied,
  matchStatusDescription: Texts.nullish(),
  matchInfoDetails: group.nullish(),
  matchTime: group.extend({ matchTimeDetails: group.nullish() }).nullish(),
  matchScore: group
    .extend({ periodScores: z.array(group).nullish(), matchScoreDetails: group.nullish() })
    .nullish(),
});
export type WireMatchInfo = z.infer<typeof WireMatchInfo>;

/**
 * Ids must be strings because they become map keys, and `selections` must be an array because
 * `getMarketsData` loops over it without a test.
 */
const WireMarket = z.object({
  id: z.string(),
  marketType: copied,
  marginZeroMarket: copied,
  name: NameObject.nullish(),
  order: copied,
  specifierValues: copied,
  selections: z.array(
    z.object({ id: z.string(), name: NameObject.nullish(), price: copied, status: copied }),
  ),
});
/**
 * A null or missing list passes and ends as an empty map.
 */
export const WireMarkets = z.array(WireMarket).nullish();
export type WireMarkets = z.infer<typeof WireMarkets>;

/**
 * Has no id of its own: for an update the event id stands beside it in the reply.
 */
export const WireEventUpdate = z.object({
  fixture: WireFixture.nullish(),
  mn: copied,
  isFeedUp: copied,
});
export type WireEventUpdate = z.infer<typeof WireEventUpdate>;

/** An event as the notifications socket sends it. */
export const WireItem = WireEventUpdate.extend({
  id: z.string(),
  marginZeroMarket: copied,
  matchInfo: WireMatchInfo.nullish(),
  markets: WireMarkets,
  outrightMarkets: WireMarkets,
});
export type WireItem = z.infer<typeof WireItem>;

const markets = listOf(WireMarket, { mustKeepSome: true });
/** Of an item as of an update: an odd market costs only itself. */
export const MARKET_LISTS = { markets, outrightMarkets: markets };
