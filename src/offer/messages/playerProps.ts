/*
 * Describes the player props replies, which set, activate, deactivate or update listed items, and
 * the shape of the players that an advanced search finds. Both parts share the field helpers, the
 * date reader and the path schema. Parsing also converts: dates become `Date` objects and numeric
 * text becomes numbers, so the inferred types describe the result and not the wire.
 */
import { z } from 'zod';
import { numeric } from '@/kit/data';
import { EventID, MarketID, SelectionID, SPORT_IDS } from '@/vocabulary';
import { NameObject } from '../records/name';
import { dateTime, reply } from './replyFields';

export const PlayerPropsResponses = {
  SET_PLAYER_PROPS: 'R_SET_PLAYER_PROPS',
  ACTIVATE_PLAYER_PROPS: 'R_ACTIVATE_PLAYER_PROPS',
  DEACTIVATE_PLAYER_PROPS: 'R_DEACTIVATE_PLAYER_PROPS',
  UPDATE_PLAYER_PROPS: 'R_UPDATE_PLAYER_PROPS',
} as const;

export const PLAYER_PROPS_DEFAULT_SPORT_ID = SPORT_IDS.SOCCER;

/**
 * Null passes but a missing key fails; `optionalText` accepts both.
 */
const textOrNull = z.string().nullable();
const optionalText = z.string().nullish();

/**
 * Each key must be present here, even if null. The advanced search loosens this with `partial()`,
 * where keys may be missing too.
 */
const PlayerPropsPath = z.object({
  sportId: textOrNull,
  categoryId: textOrNull,
  competitionId: textOrNull,
  groupId: textOrNull,
  roundName: textOrNull,
  seasonId: textOrNull,
});

/**
 * The icons, like the names, must be strings: a null in any of them rejects the item, and with it
 * the reply that carries it.
 */
const PlayerPropsObject = z.object({
  eventId: EventID,
  marketId: MarketID,
  marketName: z.string(),
  selectionId: SelectionID,
  selectionName: z.string(),
  startTime: dateTime,
  odds: numeric,
  competitor1Icon: z.string(),
  competitor2Icon: z.string(),
  jerseyIcon: z.string(),
  playerName: z.string(),
  playerNameFromSpecifier: z.boolean(),
  /** Whether the selection takes bets; the item's own flag says whether it is listed. */
  active: z.boolean(),
  sportNodeId: optionalText,
  categoryNodeId: optionalText,
  competitionNodeId: optionalText,
  path: PlayerPropsPath.nullish(),
});

/**
 * Wraps the selection with its place in the list. `active` here and `item.active` are separate
 * flags, so a listed item may still be closed to bets.
 */
const PlayerPropsItem = z.object({
  id: z.string(),
  item: PlayerPropsObject,
  orderNumber: z.number(),
  active: z.boolean(),
});
export type PlayerPropsItem = z.infer<typeof PlayerPropsItem>;

/**
 * A deactivation brings only `itemId`, so code that handles these replies has to narrow by `type`
 * before it reads `item` or `items`.
 */
export const PlayerPropsWebSocketResponses = z.discriminatedUnion('type', [
  reply(PlayerPropsResponses.SET_PLAYER_PROPS, { items: z.array(PlayerPropsItem) }),
  reply(PlayerPropsResponses.ACTIVATE_PLAYER_PROPS, { item: PlayerPropsItem }),
  reply(PlayerPropsResponses.DEACTIVATE_PLAYER_PROPS, { itemId: z.string() }),
  reply(PlayerPropsResponses.UPDATE_PLAYER_PROPS, { item: PlayerPropsItem }),
]);

/** @public */
export const PlayerPropsSelectionStatus = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;

/**
 * `status` accepts any string, so an unknown value passes the parse and has to be handled by
 * whoever reads it. `price` is required for each selection, while `order` may be null or absent.
 */
const PlayerPropsAdvancedSearchMarket = z.object({
  id: z.string(),
  order: numeric.nullish(),
  marketType: optionalText,
  name: NameObject,
  selections: z.array(
    z.object({
      id: z.string(),
      name: NameObject,
      /** One of `PlayerPropsSelectionStatus`. */
      status: z.string(),
      playerNameFromSpecifier: z.boolean(),
      price: numeric,
    }),
  ),
});

/** The players of one event that a search among its details finds, each with a market. @public */
export const PlayerPropsAdvancedSearchPlayers = z.array(
  z.object({
    eventId: EventID,
    name: NameObject.nullish(),
    playerName: NameObject,
    market: PlayerPropsAdvancedSearchMarket,
    startTime: dateTime,
    isLive: z.boolean().nullish(),
    isFeedUp: z.boolean().nullish(),
    competitor1Icon: z.string(),
    competitor2Icon: z.string(),
    jerseyIcon: optionalText,
    sportNodeId: optionalText,
    categoryNodeId: optionalText,
    competitionNodeId: optionalText,
    path: PlayerPropsPath.partial().nullish(),
  }),
);
