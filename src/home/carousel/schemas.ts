/*
 * Describes the two outside inputs of the carousel, the editor's document and the gateway's
 * events, and reshapes both while parsing. The banner transform applies the editor's flags, so
 * later code finds only the lines and actions that may be shown. The event transform flattens the
 * nested answer into the few members that complete a bound banner or decide whether it is dropped.
 */
import { z } from 'zod';
import { prepareSportHierarchyPath } from '@/vocabulary';

/**
 * A value outside these lists fails its banner, so a new type has to be added here before editors
 * can use it.
 */
const CarouselTypesEnum = z.enum(['basic', 'eventMarket', 'competition', 'sport']);
const CarouselStatusEnum = z.enum(['published', 'draft']);
const CarouselTargetEnum = z.enum(['all', 'anonymous', 'loggedin']);
const CarouselActionType = z.enum(['bannerLink', 'buttonLink', 'buttonClick']);
const CarouselButtonActionsEnum = z.enum(['myBets', 'live', 'promotions']);
const CarouselIconsTypeEnum = z.enum([
  'boosted_odds',
  'free_bet',
  'bonus',
  'cash_back',
  'early_payout',
  'stream',
]);
export type CarouselIconType = z.infer<typeof CarouselIconsTypeEnum>;

const text = z.string().optional();
const flag = z.boolean().optional();
/**
 * The union comes first because coercion alone would also take null, as the start of 1970. Text
 * that is no date, such as `soon`, becomes an invalid date and is refused.
 */
const date = z.union([z.string(), z.number()]).pipe(z.coerce.date());

const TextLine = z.object({
  text: z.string(),
  /** The editor may name any member of a text style. */
  style: z.looseObject({ color: text, fontSize: z.number().optional() }).optional(),
});
export type TextLine = z.infer<typeof TextLine>;

const CarouselAction = z.object({
  type: CarouselActionType,
  href: text,
  link: text,
  buttonLink: text,
  text,
  buttonSize: z.enum(['big', 'small']).optional(),
  onClickAction: CarouselButtonActionsEnum.optional(),
  bgColor: text,
  textColor: text,
  buttonType: text,
});
export type CarouselAction = z.infer<typeof CarouselAction>;

/**
 * A bound banner without an event id is refused, since its event could never be found. Only an
 * explicit `false` in a flag removes something; an absent flag leaves the line or the actions in
 * place.
 */
const CarouselDataSchema = z
  .object({
    id: z.string(),
    mobile: z.boolean(),
    web: z.boolean(),
    type: CarouselTypesEnum,
    status: CarouselStatusEnum,
    target: CarouselTargetEnum,
    icon: z.object({ type: CarouselIconsTypeEnum }).optional(),
    body: z.object({
      firstLine: TextLine.nullish(),
      secondLine: TextLine.nullish(),
      thirdLine: TextLine.nullish(),
    }),
    images: z.object({ mobileImageUrl: z.string(), webImageUrl: z.string() }),
    data: z
      .object({
        eventId: text,
        marketType: text,
        competitionPath: text,
        eventName: text,
      })
      .optional(),
    flags: z.object({ showTitle: flag, showSubtitle: flag, showActions: flag }),
    actions: z.array(CarouselAction).optional(),
    // These three are the editor's own notes: they neither order nor hide a banner.
    priority: z.number(),
    time: z.object({ activeFrom: date, activeTo: date }).optional(),
    isHidden: flag,
  })
  .refine(({ type, data }) => type !== 'eventMarket' || Boolean(data?.eventId), {
    message: 'eventMarket item requires data.eventId',
    path: ['data', 'eventId'],
  })
  .transform(({ body, flags, actions = [], ...banner }) => ({
    ...banner,
    body: {
      firstLine: flags.showTitle === false ? null : body.firstLine,
      secondLine: flags.showSubtitle === false ? null : body.secondLine,
      thirdLine: body.thirdLine,
    },
    actions: flags.showActions === false ? [] : actions,
  }));
/**
 * This is the shape after the transform: `flags` is gone and `actions` is always a list, so
 * readers need no check for either.
 */
export type Banner = z.output<typeof CarouselDataSchema>;

/** The content server's document. */
export const CarouselDataResponse = z.array(CarouselDataSchema);

/**
 * Levels of the sport hierarchy may be null or absent without costing the event.
 */
const nodeId = z.string().nullish();

/**
 * A null `matchInfo` gives an undefined status, and an event without a sport node gets no
 * `competitionPath`. Its banner then has nowhere to lead unless the editor wrote a path or a link.
 */
const MinimalEvent = z
  .object({
    id: z.string(),
    isBettable: z.boolean(),
    fixture: z.object({
      path: z.object({ competitionId: z.string() }),
      sportNodeId: nodeId,
      categoryNodeId: nodeId,
      competitionNodeId: nodeId,
      eventName: z.object({ name: z.string() }).optional(),
    }),
    matchInfo: z.object({ eventStatus: z.string().nullable() }).nullable(),
  })
  .transform(({ id, isBettable, matchInfo, fixture }) => ({
    id,
    isBettable,
    eventStatus: matchInfo?.eventStatus,
    competitionPath: fixture.sportNodeId
      ? prepareSportHierarchyPath(
          fixture.sportNodeId,
          fixture.categoryNodeId,
          fixture.competitionNodeId,
        )
      : undefined,
    eventName: fixture.eventName?.name,
  }));
export type MinimalEvent = z.output<typeof MinimalEvent>;

/** What the gateway says of the banners' events. */
export const EventMinimalSchemasResponseSchema = z.array(MinimalEvent);
