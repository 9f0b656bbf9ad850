import { z } from 'zod';
import { optionalFields } from '@/kit/data';
import { EventID, MarketID, SelectionID } from '@/vocabulary';
import { FixtureCompetitor } from '../records/fixture';
import { LooseMatchInfo } from '../records/matchInfo';
import { NameObject } from '../records/name';
import { Status } from '../records/status';

const FixtureSchema = z.object({
  competitors: z.array(FixtureCompetitor),
  startTime: z.string(),
  // Only an outright shows them.
  ...optionalFields({ eventName: NameObject, expectedResultingTime: z.string() }),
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
  selections: z.array(
    z.object({
      id: SelectionID,
      status: Status,
      // Without a price it is locked. A refused update would leave the old one open.
      ...optionalFields({ name: NameObject, price: z.number() }),
    }),
  ),
  ...optionalFields({ name: NameObject }),
  /** The id of the linked market without a margin. */
  marginZeroMarket: z.string().nullish(),
});
type PopularMarket = z.infer<typeof MarketSchema>;
export type PopularSelection = PopularMarket['selections'][number];

/** An event of the home page's popular list: flatter than an event item, and complete. */
export const EventSchema = z.object({
  id: EventID,
  fixture: FixtureSchema,
  /** The first one is the row's market. */
  markets: z.array(MarketSchema),
  matchInfo: LooseMatchInfo,
  ...optionalFields({
    /** The number of further markets. */
    mn: z.number(),
    marginZeroMarket: MarketSchema,
  }),
});
export type PopularEvent = z.infer<typeof EventSchema>;
