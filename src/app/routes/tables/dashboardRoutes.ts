/*
 * Gathers the route entries of the main areas and joins each to the way its target is made.
 * Sports, games, live, player props and margin zero hand `navigate` over to the shared target
 * builders, so callers pass ids and get both layouts' paths back. The simpler areas have one fixed
 * target, and virtual sports joins its address here.
 */
import {
  gamesTarget,
  liveTarget,
  marginZeroTarget,
  playerPropsTarget,
  sportsTarget,
} from '../offerTargets';
import { eventSlug, idPiece, joinPath, slugPiece, type Piece } from '../pathPieces';
import { MARGIN_ZERO_PATHS, PATHS } from '../paths';
import { MAIN_SCREENS, POPULARS_SCREENS } from '../screenNames';
import { plainRoute } from './plainRoute';

/**
 * The menus find an area's feature flag by the entry's `path`. An entry whose path no longer
 * equals the PATHS constant used there would count as unflagged and always be offered.
 */
export const DASHBOARD_ROUTES = {
  SPORTS: {
    id: MAIN_SCREENS.SPORTS,
    name: 'vm_core:core.navigation.sports',
    path: PATHS.SPORTS,
    navigate: sportsTarget,
  },
  GAMES: {
    id: 'games',
    name: 'vm_core:core.navigation.sports',
    path: PATHS.GAMES,
    navigate: gamesTarget,
  },
  LIVE: {
    id: MAIN_SCREENS.LIVE,
    name: 'vm_core:core.navigation.live',
    path: PATHS.LIVE,
    navigate: liveTarget,
  },
  POPULAR: {
    id: MAIN_SCREENS.POPULAR,
    name: 'vm_core:core.navigation.popular',
    path: PATHS.POPULAR,
    navigate: { path: PATHS.POPULAR, replace: true },
  },
  CARD_GAMES: plainRoute(
    MAIN_SCREENS.CARD_GAMES,
    'vm_core:core.navigation.games',
    PATHS.CARD_GAMES,
  ),
  GRIDORA: plainRoute(MAIN_SCREENS.GRIDORA, 'vm_core:core.navigation.gridora', PATHS.GRIDORA),
  ADVANCED_PLAYER_PROPS: {
    id: POPULARS_SCREENS.ADVANCED_PLAYER_PROPS,
    name: 'vm_core:core.navigation.advanced-player-props',
    path: PATHS.ADVANCED_PLAYER_PROPS,
    navigate: playerPropsTarget,
  },
  VIRTUAL_SPORTS: {
    id: MAIN_SCREENS.VIRTUAL_SPORTS,
    name: 'vm_core:core.navigation.virtual-sports',
    path: PATHS.VIRTUAL_SPORTS,
    // Replaces the current entry unless the third argument is false. Absent pieces are dropped, so
    // 's' alone gives '/virtual-sports/s'.
    navigate: (first?: Piece, second?: Piece, replace = true) => ({
      path: joinPath(PATHS.VIRTUAL_SPORTS, first, second),
      replace,
    }),
  },
  FANTASY: plainRoute(
    MAIN_SCREENS.FANTASY,
    'vm_core:core.navigation.fantasy.popular',
    PATHS.FANTASY,
  ),
} as const;

export const MARGIN_ZERO_ROUTE = {
  MARGIN_ZERO: {
    id: 'marginZero',
    name: 'sb_sports:marginZero',
    path: MARGIN_ZERO_PATHS.MARGIN_ZERO,
    navigate: marginZeroTarget,
  },
} as const;

export const CALENDAR_ROUTES = {
  CALENDAR: plainRoute('calendar', 'vm_core:core.navigation.calendar', PATHS.CALENDAR),
} as const;

export const VIRTUAL_SPORTS_EVENT_ROUTES = {
  EVENT: {
    id: 'virtualSportsEvent',
    name: 'vm_core:core.navigation.virtual-sports',
    path: PATHS.VIRTUAL_SPORTS,
    // With an event id the name must fill its segment, or the id would move into the name's place:
    // '(?)' gives '/virtual-sports/s/l/-/<id>'. Without an id nothing follows the name, so an
    // empty one can simply be left out.
    navigate: (sportNodeId: string, competitionNodeId: string, name?: Piece, eventId?: Piece) => ({
      path: joinPath(
        PATHS.VIRTUAL_SPORTS,
        sportNodeId,
        competitionNodeId,
        eventId ? eventSlug(name) : slugPiece(name),
        idPiece(eventId),
      ),
    }),
  },
} as const;
