import { z } from 'zod';
import { MarketTypeID } from '@/vocabulary';
import { Texts } from '../records/name';

const ADVANCED_PLAYER_TAB_IDS = {
  GOALS: 'goals',
  SHOTS: 'shots',
  ASSISTS: 'assists',
  CARDS: 'cards',
  PASSES: 'passes',
} as const;

/** In the name of a selection: whom it stands for. @public */
export const DynamicSelection = {
  Competitor: '{competitor}',
  Player: '{player}',
  Server: '{server}',
} as const;

const text = z.string().nullish();
const flag = z
  .unknown()
  .optional()
  .transform((value) => value === true || value === 'true');

const SpecialArgument = z.object({
  name: z.string(),
  targetName: z.string(),
  action: z.string(),
  cases: z.array(z.object({ expression: z.string(), value: z.string() })),
});
export type SpecialArgument = z.infer<typeof SpecialArgument>;

const AlternativeNames = z.record(z.string(), z.object({ name: z.string(), lc: Texts }));

export const MarketType = z.object({
  _id: MarketTypeID,
  /** The name template; `lc` has it by language. */
  n: z.string(),
  lc: Texts,
  sportId: z.string(),
  description: z.string(),
  specialArguments: z.array(SpecialArgument),
  alternativeNames: AlternativeNames,
  /** The name templates of the selections, by selection id. */
  selections: z.record(
    z.string(),
    z.object({ name: z.string(), lc: Texts, alternativeNames: AlternativeNames }),
  ),
  properties: z.object({
    renderingStrategy: text,
    nameForEach: flag,
    /** The specifier by whose value the markets are grouped. */
    groupBy: text,
    renderingCombineMultiplePlayers: flag,
    renderingHideInactiveSelections: flag,
    pl: text,
    en: text,
    advancedPlayerTab: z.enum(ADVANCED_PLAYER_TAB_IDS).nullish(),
    /** The types that are shown together, such as "60, 61". */
    groupedMarkets: text,
  }),
  dynamicSelection: text,
  tooltip: z
    .object({ name: z.string(), description: z.string(), example: z.string().optional() })
    .optional(),
});
export type MarketType = z.infer<typeof MarketType>;

export const MarketTypes = z
  .array(MarketType)
  .transform(
    (types): ReadonlyMap<MarketTypeID, MarketType> =>
      new Map(types.map((type) => [type._id, type])),
  );
export type MarketTypes = z.infer<typeof MarketTypes>;
