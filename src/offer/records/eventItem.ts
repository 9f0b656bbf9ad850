import { z } from 'zod';
import { listOf } from '@/kit/data';
import {
  EventID,
  MarketID,
  OddsSource,
  type PlayerID,
  SelectionID,
  SpecifierValues,
} from '@/vocabulary';
import { Fixture, LooseFixture, Mappings } from './fixture';
import { LooseMatchInfo, MatchInfo } from './matchInfo';
import { createCheck } from './messageCheck';
import { NameObject } from './name';
import { Status } from './status';

const price = z.union([z.string(), z.number()]).nullish();
const count = z.number().nullish();

export const SelectionRecord = z.object({
  id: SelectionID,
  typeId: z.string().nullish(),
  name: NameObject.nullish(),
  price,
  /** The price of the segment "DEFAULT" is the one shown. */
  segments: z.object({ DEFAULT: z.object({ price }).nullish() }).nullish(),
  isActive: z.boolean().nullish(),
  isPlayer: z.boolean().nullish(),
  /** Its place in the market, from 0. */
  ordinal: count,
});
export type SelectionRecord = z.infer<typeof SelectionRecord>;

export const MarketRecord = z.object({
  id: MarketID,
  marketType: z.string(),
  state: Status,
  isBettable: z.boolean().nullish(),
  orderNumber: count,
  name: NameObject.nullish(),
  specifierValues: SpecifierValues.nullish(),
  oddsSource: OddsSource.nullish(),
  /** The id of the market that this one is linked with. */
  marginZeroMarket: z.string().nullish(),
  selections: z.array(SelectionRecord),
});
export type MarketRecord = z.infer<typeof MarketRecord>;

export const marketCounters = { mn: count, mnl: count, mnp: count };

/** An event as the legacy socket, the featured menu and fantasy send it. */
export const WireEvent = z.object({
  id: EventID,
  version: count,
  fixture: Fixture,
  matchInfo: MatchInfo.nullish(),
  markets: z.array(MarketRecord),
  /** An outright has all its markets here. */
  outrightMarkets: z.array(MarketRecord).nullish(),
  ...marketCounters,
  mappings: Mappings.nullish(),
  isBettable: z.boolean().nullish(),
  hasMarginZeroMarket: z.boolean().nullish(),
});
export type WireEvent = z.infer<typeof WireEvent>;

export const MarketRecords = listOf(MarketRecord, { mustKeepSome: true });

/** An odd market, player or period costs only itself. */
export const createEventCheck = (sourceName: string) =>
  createCheck(WireEvent, sourceName, {
    markets: MarketRecords,
    outrightMarkets: MarketRecords,
    fixture: LooseFixture,
    matchInfo: LooseMatchInfo,
  });

/** A record that we put together ourselves, from results or a placed bet, may lack its fixture. */
export type EventRecord = Omit<WireEvent, 'fixture'> & { fixture?: Fixture };

export interface EventItem {
  id: EventID;
  event: EventRecord;
  isOutright?: boolean;
  /** It came as details, with all its markets; not from a list or for one player. */
  isWhole?: boolean;
  /** It came for a player's page, and has only this player's markets. */
  playerId?: PlayerID;
}
