/*
 * Declares the checked shape of an event in the live list, in three parts: facts of the event,
 * facts of the match, and markets by id. Each schema shares its name with the type inferred from
 * it, so the check at run time and the compiler's view cannot drift apart. `EventStates` is what
 * reaches the list, by event id.
 */
import { z } from 'zod';
import {
  Competitor,
  EventID,
  MarketID,
  MarketTypeID,
  Price,
  SelectionID,
  SpecifierValues,
  Time,
} from '@/vocabulary';
import { MatchInfoDetails, MatchScoreDetails, PeriodScore } from '../records/matchInfo';
import { Status } from '../records/status';

// The flat, localised form of a live event, with what its card shows. Every field may be absent,
// since an update brings only what has changed.

export const EventFacts = z
  .object({
    eventName: z.string(),
    eventStatus: Status,
    isLive: z.boolean(),
    isOutright: z.boolean(),
    isMarginZero: z.boolean(),
    path: z.string(),
    sportId: z.string(),
    competitionId: z.string().nullable(),
    competitors: z.array(Competitor),
    marketsCounter: z.number(),
    roundName: z.string(),
  })
  .partial();
export type EventFacts = z.infer<typeof EventFacts>;

/**
 * The keys of this shape also decide which match fields `getMatchInfoData` copies: a field added
 * here starts to be taken from the server's data, and one removed is dropped there without a
 * report.
 */
export const MatchFacts = z
  .object({
    matchStatusDescription: z.string(),
    homeScore: z.number(),
    awayScore: z.number(),
    periodScores: z.array(PeriodScore),
    ...MatchScoreDetails.shape,
    time: Time,
    ...MatchInfoDetails.pick({ server: true, redCards: true, yellowRedCards: true }).shape,
  })
  .partial();
export type MatchFacts = z.infer<typeof MatchFacts>;

/**
 * A null price is a value of its own, unlike an absent one, which says nothing about the price.
 */
const SelectionFacts = z
  .object({
    selectionId: SelectionID,
    selectionName: z.string(),
    selectionPrice: Price.nullable(),
    selectionStatus: Status,
  })
  .partial();
export type SelectionFacts = z.infer<typeof SelectionFacts>;

/**
 * `ids` holds the display order and `data` the selections by id, so both have to name the same
 * ones.
 */
export const MarketFacts = z
  .object({
    marketId: MarketID,
    marketTypeId: MarketTypeID,
    marketOrder: z.number(),
    selections: z.object({ ids: z.array(SelectionID), data: z.map(SelectionID, SelectionFacts) }),
    specifierValues: SpecifierValues,
  })
  .partial();
export type MarketFacts = z.infer<typeof MarketFacts>;

export const EventState = z
  .object({ event: EventFacts, match: MatchFacts, markets: z.map(MarketID, MarketFacts) })
  .partial();
export type EventState = z.infer<typeof EventState>;

/** Null for an event that has left the list. */
export type EventStates = ReadonlyMap<EventID, EventState | null>;
