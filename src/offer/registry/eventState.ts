/*
 * Builds the schema for a map of event states by event id, from selections through markets up to
 * the whole event. Facts about the event, the match, the markets and the outrights sit in separate
 * groups, and an update may lack any of these. Within the facts an absent field passes, and null
 * passes only where the schema says so.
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
  EVENT_STATUS_ENUM,
  MARKET_STATES,
  SELECTION_STATUSES,
} from '@/vocabulary';
import { MatchInfoDetails, MatchScoreDetails, PeriodScore } from '../records/matchInfo';

// The flat, localised form in which registered lists get their events. Every field may be absent,
// since an update brings only what has changed; a field that is not listed is refused.

const facts = <Shape extends z.ZodRawShape>(shape: Shape) => z.strictObject(shape).partial();

const EventFacts = facts({
  eventId: EventID,
  eventName: z.string(),
  eventStatus: EVENT_STATUS_ENUM,
  isLive: z.boolean(),
  isFantasy: z.boolean(),
  isVirtual: z.boolean(),
  isOutright: z.boolean(),
  isMarginZero: z.boolean(),
  isFeedUp: z.boolean(),
  path: z.string(),
  sportPath: z.string(),
  categoryPath: z.string(),
  competitionPath: z.string(),
  sportId: z.string(),
  categoryId: z.string(),
  competitionId: z.string().nullable(),
  competitors: z.array(Competitor),
  competitorsName: z.string(),
  marketsCounter: z.number(),
  seasonId: z.string().nullable(),
  roundName: z.string().nullable(),
  startTime: z.date(),
  expectedResultingTime: z.date(),
});
export type EventFacts = z.infer<typeof EventFacts>;

/**
 * The score and counter shapes are spread flat beside the match's own fields, so homeGameScore
 * lies next to homeScore. Field names must stay unique across these shapes, since a later spread
 * replaces an earlier field of the same name.
 */
export const MatchFacts = facts({
  matchStatus: z.number().nullable(),
  matchStatusDescription: z.string().nullable(),
  homeScore: z.number(),
  awayScore: z.number(),
  periodScores: z.array(PeriodScore.strict()),
  ...MatchScoreDetails.shape,
  time: Time,
  remainingTime: Time,
  remainingTimeInPeriod: Time,
  ...MatchInfoDetails.shape,
});
export type MatchFacts = z.infer<typeof MatchFacts>;

const SelectionFacts = facts({
  selectionId: SelectionID,
  selectionName: z.string(),
  selectionPrice: Price.nullable(),
  selectionStatus: z.enum(SELECTION_STATUSES),
});
export type SelectionFacts = z.infer<typeof SelectionFacts>;

/**
 * A market may come without selections, but once they are given, both `ids` and `data` are
 * required. The entries in `data` may still be partial, such as a selectionPrice alone.
 */
export const MarketFacts = facts({
  marketId: MarketID,
  marketTypeId: MarketTypeID,
  marketMarginZeroId: MarketID.nullable(),
  marketName: z.string(),
  marketState: z.enum(MARKET_STATES),
  marketOrder: z.number(),
  selections: z.object({ ids: z.array(SelectionID), data: z.map(SelectionID, SelectionFacts) }),
  specifierValues: SpecifierValues,
});
export type MarketFacts = z.infer<typeof MarketFacts>;

/**
 * Ordinary markets and outrights share this one form.
 */
const Markets = z.map(MarketID, MarketFacts);

export const EventState = z
  .object({ event: EventFacts, match: MatchFacts, markets: Markets, outrights: Markets })
  .partial();
export type EventState = z.infer<typeof EventState>;

/** Null for an event that has left the list. */
export const EventStates = z.map(EventID, EventState.nullable());
export type EventStates = z.infer<typeof EventStates>;
