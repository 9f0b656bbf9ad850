/*
 * Builds two schemas for the live facts of a match from the same parts. In MatchInfo one wrong
 * value fails the whole record. LooseMatchInfo takes over its shape and wraps the members, down to
 * the single counter and the single period, so that a wrong one is left out while the rest stays.
 * createEventCheck turns to the loose form only after a message has failed the first check.
 */
import { z } from 'zod';
import { listOf, optionalFields } from '@/kit/data';
import { PERIOD_TYPE } from '@/vocabulary';
import { Texts } from './name';
import { Status } from './status';

/**
 * Both sides are required, so a counter with just one of them counts as wrong.
 */
const HomeAway = z.object({ home: z.number(), away: z.number() });

/** The counters of all sports; a match has those of its own. */
export const MatchInfoDetails = z
  .object({
    balls: z.number(),
    bases: z.string(),
    batter: HomeAway,
    isClockStopped: z.boolean(),
    corners: HomeAway,
    currentCtTeam: z.string(),
    currentEnd: z.number(),
    delivery: z.union([z.string(), z.number()]),
    dismissals: HomeAway,
    innings: z.number(),
    outs: z.number(),
    over: z.number(),
    penaltyRuns: HomeAway,
    position: z.number(),
    possession: z.string(),
    redCards: HomeAway,
    remainingBowls: HomeAway,
    remainingReds: z.number(),
    server: z.number(),
    strikes: z.number(),
    suspend: HomeAway,
    throwNumber: z.number(),
    isTieBreak: z.boolean(),
    tryNumber: z.number(),
    visit: z.number(),
    yards: z.number(),
    yellowCards: HomeAway,
    yellowRedCards: HomeAway,
    isExpedite: z.boolean(),
    raceNumber: z.number(),
    going: z.string(),
  })
  .partial();
export type MatchInfoDetails = z.infer<typeof MatchInfoDetails>;

/**
 * All four fields are required, and the type must be one of PERIOD_TYPE. One bad period fails a
 * MatchInfo, while in LooseMatchInfo the list goes on without it.
 */
export const PeriodScore = z.object({
  awayScore: z.number(),
  homeScore: z.number(),
  periodNumber: z.number(),
  periodType: z.enum(PERIOD_TYPE),
});
export type PeriodScore = z.infer<typeof PeriodScore>;

/** Games for tennis, legs for darts. */
export const MatchScoreDetails = z.object({
  homeGameScore: z.number().nullable(),
  awayGameScore: z.number().nullable(),
  homeLegScore: z.number().nullable(),
  awayLegScore: z.number().nullable(),
});

const MatchTimeDetails = z
  .object({
    matchTimeExtended: z.string(),
    remainingTime: z.string(),
    remainingTimeInPeriod: z.string(),
  })
  .partial();

/**
 * The two totals stay required in LooseMatchInfo as well. At 2:1 with one odd period the score is
 * kept without that period, but with homeScore missing the whole score is left out.
 */
const MatchScore = z.object({
  awayScore: z.number(),
  homeScore: z.number(),
  periodScores: z.array(PeriodScore).nullish(),
  matchScoreDetails: MatchScoreDetails.partial().nullish(),
});

/** The live facts of a match. Before the start there is only the status. */
export const MatchInfo = z.object({
  eventStatus: Status,
  matchStatus: z.number().nullish(),
  matchStatusDescription: Texts.nullish(),
  matchInfoDetails: MatchInfoDetails.nullish(),
  matchScore: MatchScore.nullish(),
  matchTime: z
    .object({ time: z.string().nullish(), matchTimeDetails: MatchTimeDetails.nullish() })
    .nullish(),
});
export type MatchInfo = z.infer<typeof MatchInfo>;

/** An odd fact costs only itself, also inside the score and the counters. */
export const LooseMatchInfo = MatchInfo.extend(
  optionalFields({
    ...MatchInfo.omit({ eventStatus: true }).shape,
    matchInfoDetails: z.object(optionalFields(MatchInfoDetails.shape)).nullish(),
    matchScore: MatchScore.extend(
      optionalFields({
        periodScores: listOf(PeriodScore).nullish(),
        matchScoreDetails: MatchScore.shape.matchScoreDetails,
      }),
    ).nullish(),
  }),
);
