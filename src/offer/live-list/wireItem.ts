import { z } from 'zod';
import { listOf } from '@/kit/data';
import { NameObject, Texts } from '../records/name';

// Only what the normalisers walk through or work with is checked here. Values that they merely copy
// are checked once, in the finished state.

const copied = z.unknown().optional();
const text = z.string().nullish();
const group = z.looseObject({});

export const WireFixture = z.object({
  eventName: NameObject.nullish(),
  competitors: z
    .array(z.object({ id: copied, name: NameObject.nullish(), homeAway: copied }))
    .nullish(),
  isLive: copied,
  isOutright: copied,
  sportNodeId: text,
  categoryNodeId: text,
  competitionNodeId: text,
  path: z.object({ sportId: copied, competitionId: copied, roundName: text }).nullish(),
});
export type WireFixture = z.infer<typeof WireFixture>;

export const WireMatchInfo = z.object({
  eventStatus: copied,
  matchStatusDescription: Texts.nullish(),
  matchInfoDetails: group.nullish(),
  matchTime: group.nullish(),
  matchScore: group
    .extend({ periodScores: z.array(group).nullish(), matchScoreDetails: group.nullish() })
    .nullish(),
});
export type WireMatchInfo = z.infer<typeof WireMatchInfo>;

const WireMarket = z.object({
  id: z.string(),
  marketType: copied,
  order: copied,
  specifierValues: copied,
  selections: z.array(
    z.object({ id: z.string(), name: NameObject.nullish(), price: copied, status: copied }),
  ),
});

export const WireMarkets = z.array(WireMarket).nullish();
export type WireMarkets = z.infer<typeof WireMarkets>;

export const WireEventUpdate = z.object({ fixture: WireFixture.nullish(), mn: copied });
export type WireEventUpdate = z.infer<typeof WireEventUpdate>;

/** An event as the notifications socket sends it. */
export const WireItem = WireEventUpdate.extend({
  id: z.string(),
  marginZeroMarket: copied,
  matchInfo: WireMatchInfo.nullish(),
  markets: WireMarkets,
});
export type WireItem = z.infer<typeof WireItem>;

/** Of an item as of an update: an odd market costs only itself. */
export const MARKET_LISTS = { markets: listOf(WireMarket, { mustKeepSome: true }) };
