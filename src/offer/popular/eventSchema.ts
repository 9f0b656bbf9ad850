import { z } from 'zod';
import { listOf } from '@/kit/data';
import { EventID, MarketID, SelectionID } from '@/vocabulary';
import {
  MatchInfoDetails,
  MatchScoreDetails,
  MatchTimeDetails,
  PeriodScore,
} from '../records/matchInfo';
import { Texts } from '../records/name';
import { Status } from '../records/status';

const Name = z.object({ name: z.string(), localizedName: Texts });

export const FixtureSchema = z.object({
  competitors: z.array(z.object({ id: z.string(), name: Name, homeAway: z.string() })),
  eventName: Name,
  startTime: z.string(),
  expectedResultingTime: z.string(),
  path: z.object({
    sportId: z.string(),
    categoryId: z.string(),
    competitionId: z.string(),
  }),
  isOutright: z.boolean(),
  isLive: z.boolean(),
  isFantasy: z.boolean(),
  sportNodeId: z.string(),
  categoryNodeId: z.string(),
  competitionNodeId: z.string(),
});

export const MarketSchema = z.object({
  id: MarketID,
  marketType: z.string(),
  name: Name,
  selections: z.array(
    z.object({
      id: SelectionID,
      name: Name,
      price: z.number(),
      status: Status,
    }),
  ),
  /** The id of the linked market without a margin. */
  marginZeroMarket: z.string().nullish(),
});
type PopularMarket = z.infer<typeof MarketSchema>;
export type PopularSelection = PopularMarket['selections'][number];

export const MatchInfoSchema = z.object({
  eventStatus: Status,
  matchInfoDetails: MatchInfoDetails.nullable(),
  matchScore: z
    .object({
      awayScore: z.number(),
      homeScore: z.number(),
      matchScoreDetails: MatchScoreDetails.nullable(),
      periodScores: listOf(PeriodScore),
    })
    .nullable(),
  matchStatus: z.number().nullable(),
  matchStatusDescription: Texts.nullable(),
  matchTime: z
    .object({ time: z.string(), matchTimeDetails: MatchTimeDetails.nullable() })
    .nullable(),
});
export type PopularMatchInfo = z.infer<typeof MatchInfoSchema>;

/** An event of the home page's popular list: flatter than an event item, and complete. */
export const EventSchema = z.object({
  id: EventID,
  fixture: FixtureSchema,
  /** The first one is the row's market. */
  markets: z.array(MarketSchema),
  matchInfo: MatchInfoSchema,
  /** The number of further markets. */
  mn: z.number(),
  marginZeroMarket: MarketSchema.nullish(),
});
export type PopularEvent = z.infer<typeof EventSchema>;
