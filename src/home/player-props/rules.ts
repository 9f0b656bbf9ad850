import { DASHBOARD_ROUTES, POPULAR_ROUTES } from '@/app/routes';
import { PLAYER_PROPS_DEFAULT_SPORT_ID, type PlayerPropsItem } from '@/offer/messages';
import { isPlayerIdValue, type MarketID } from '@/vocabulary';

export type NormalizedPlayerPropsItem = ReturnType<typeof normalizeBasePlayerPropsItem>;
export type Player = NormalizedPlayerPropsItem['player'];

/** What a card shows of its player, apart from his one selection, whose price moves. */
export function normalizeBasePlayerPropsItem({ id, orderNumber, active, item }: PlayerPropsItem) {
  return {
    id,
    orderNumber,
    active,
    player: {
      name: item.playerName,
      playerId: resolvePlayerPropsPlayerId(item),
      eventId: item.eventId,
      marketId: item.marketId,
      sportId: item.path?.sportId ?? PLAYER_PROPS_DEFAULT_SPORT_ID,
      sportNodeId: item.sportNodeId,
      categoryNodeId: item.categoryNodeId,
      competitionNodeId: item.competitionNodeId,
      startTime: item.startTime,
      // The feed has no mark for it: its tips end with the kick-off.
      isLive: false as boolean,
      competitor1Icon: item.competitor1Icon,
      competitor2Icon: item.competitor2Icon,
      jerseyIcon: item.jerseyIcon || 'default',
    },
    selection: {
      id: item.selectionId,
      marketName: item.marketName,
      selectionName: item.selectionName,
      /** Whichever of the two is not about the player, whom the card names. */
      label: item.playerNameFromSpecifier ? ('selectionName' as const) : ('marketName' as const),
      isOpen: item.active,
      price: item.odds,
    },
  };
}

/** The player's own page while that is switched on, else his match; nothing when an id is missing. */
export function getPlayerTarget(player: Player, hasPlayerPages: boolean) {
  const { sportNodeId, categoryNodeId, competitionNodeId, eventId, playerId, name } = player;
  if (!sportNodeId || !categoryNodeId || !competitionNodeId) return undefined;

  const place = { sportNodeId, categoryNodeId, competitionNodeId, eventId, eventName: name };
  if (!hasPlayerPages) return POPULAR_ROUTES.PREMATCH_EVENT.navigate(place);
  if (!name || !playerId) return undefined;
  return DASHBOARD_ROUTES.ADVANCED_PLAYER_PROPS.navigate({ ...place, playerId });
}

/** A market is about one player, or has a selection for each. */
function resolvePlayerPropsPlayerId({ marketId, selectionId }: PlayerPropsItem['item']) {
  return (
    getPlayerIdFromMarketId(marketId) ?? (isPlayerIdValue(selectionId) ? selectionId : undefined)
  );
}

function getPlayerIdFromMarketId(marketId: MarketID) {
  return /#player=([^#]*)/.exec(marketId)?.[1] || undefined;
}
