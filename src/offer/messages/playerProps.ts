import { z } from 'zod';
import { EventID, MarketID, SelectionID, SPORT_IDS } from '@/vocabulary';
import { dateTime, numeric, reply } from './replyFields';

export const PlayerPropsResponses = {
  SET_PLAYER_PROPS: 'R_SET_PLAYER_PROPS',
  ACTIVATE_PLAYER_PROPS: 'R_ACTIVATE_PLAYER_PROPS',
  DEACTIVATE_PLAYER_PROPS: 'R_DEACTIVATE_PLAYER_PROPS',
  UPDATE_PLAYER_PROPS: 'R_UPDATE_PLAYER_PROPS',
} as const;

export const PLAYER_PROPS_DEFAULT_SPORT_ID = SPORT_IDS.SOCCER;

const textOrNull = z.string().nullable();

const PlayerPropsPath = z.object({
  sportId: textOrNull,
  categoryId: textOrNull,
  competitionId: textOrNull,
  groupId: textOrNull,
  roundName: textOrNull,
  seasonId: textOrNull,
});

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
  sportNodeId: z.string().nullish(),
  categoryNodeId: z.string().nullish(),
  competitionNodeId: z.string().nullish(),
  path: PlayerPropsPath.nullish(),
});

const PlayerPropsItem = z.object({
  id: z.string(),
  item: PlayerPropsObject,
  orderNumber: z.number(),
  active: z.boolean(),
});
export type PlayerPropsItem = z.infer<typeof PlayerPropsItem>;

export const PlayerPropsWebSocketResponses = z.discriminatedUnion('type', [
  reply(PlayerPropsResponses.SET_PLAYER_PROPS, { items: z.array(PlayerPropsItem) }),
  reply(PlayerPropsResponses.ACTIVATE_PLAYER_PROPS, { item: PlayerPropsItem }),
  reply(PlayerPropsResponses.DEACTIVATE_PLAYER_PROPS, { itemId: z.string() }),
  reply(PlayerPropsResponses.UPDATE_PLAYER_PROPS, { item: PlayerPropsItem }),
]);
