/*
 * Turns the ids of a sport, competition, event or player into navigation targets. Each target
 * pairs a desktop address with a nested mobile screen path, and the two are chosen together so
 * that both layouts open the same place. In the desktop address the event id is percent-encoded
 * and the name becomes a slug, while `params` carries the ids raw for the screens.
 */
import { idPiece, joinPath, slugPiece, tabPath, type Piece } from './pathPieces';
import { MARGIN_ZERO_PATHS, PATHS } from './paths';
import { LIVE_SCREENS, MAIN_SCREENS, POPULARS_SCREENS, PREMATCH_SCREENS } from './screenNames';
import type { NavigationTarget, ScreenTarget } from './types';

interface EventPlace {
  sportNodeId?: Piece;
  categoryNodeId?: Piece;
  competitionNodeId?: Piece;
  eventId?: Piece;
  eventName?: Piece;
}

export interface SportsPlace extends EventPlace {
  favourite?: boolean;
  isOutright?: boolean;
}

/** The first screen of the sports tab: all sports, or those with a star. */
export function allSportsTarget(favourite = false): ScreenTarget {
  return {
    path: {
      desktop: favourite ? `${PATHS.SPORTS}?favourite=true` : PATHS.SPORTS,
      mobile: tabPath(MAIN_SCREENS.SPORTS, PREMATCH_SCREENS.SPORTS),
    },
    params: { pop: true, favourite },
  };
}

/** The deepest prematch screen that the given ids allow. An outright shows in its competition. */
export function sportsTarget(place: SportsPlace = {}): ScreenTarget {
  const { sportNodeId, categoryNodeId, competitionNodeId, eventId, favourite } = place;
  const nodes = { sportNodeId, categoryNodeId, competitionNodeId };

  // This has to come before the event check: an outright that also has an `eventId` still opens
  // '/competition/s/c/l'. With one node id empty it falls through to the sport's competitions.
  if (place.isOutright && sportNodeId && categoryNodeId && competitionNodeId) {
    const { path } = gamesTarget(sportNodeId, categoryNodeId, competitionNodeId);
    return { path, params: { pop: true, favourite, isOutright: true, ...nodes } };
  }
  // Anything short of a full event falls back to the sport, so s, c and l without an event give
  // '/competition/s?'. The "?" stays even when no star filter follows it.
  if (!categoryNodeId || !competitionNodeId || !eventId) {
    return {
      path: {
        desktop: `${joinPath(PATHS.SPORTS, sportNodeId)}?${favourite ? 'favourite=true' : ''}`,
        mobile: tabPath(MAIN_SCREENS.SPORTS, PREMATCH_SCREENS.COMPETITIONS),
      },
      params: { pop: true, favourite, sportNodeId },
    };
  }
  return {
    path: {
      desktop: eventPath(place),
      mobile: tabPath(MAIN_SCREENS.SPORTS, PREMATCH_SCREENS.EVENT),
    },
    params: { pop: true, eventId, ...nodes },
  };
}

export function gamesTarget(
  sportNodeId: Piece,
  categoryNodeId: Piece,
  competitionNodeId: Piece,
  replace = false,
): ScreenTarget {
  return {
    path: {
      desktop: joinPath(PATHS.SPORTS, sportNodeId, categoryNodeId, competitionNodeId),
      mobile: tabPath(MAIN_SCREENS.SPORTS, PREMATCH_SCREENS.GAMES),
    },
    params: { pop: true, replace, sportNodeId, categoryNodeId, competitionNodeId },
  };
}

export function playerPropsTarget(place: EventPlace & { playerId: string }): ScreenTarget {
  return {
    path: {
      desktop: joinPath(eventPath(place), idPiece(place.playerId)),
      mobile: tabPath(MAIN_SCREENS.POPULAR, POPULARS_SCREENS.ADVANCED_PLAYER_PROPS),
    },
    params: { eventId: place.eventId, playerId: place.playerId },
  };
}

export function liveTarget(eventName?: Piece, liveEventId?: Piece): ScreenTarget {
  // Without an id the phone shows the list, and with no name either the desktop address is plain
  // '/live'.
  return {
    path: {
      desktop: joinPath(PATHS.LIVE, slugPiece(eventName), idPiece(liveEventId)),
      mobile: tabPath(MAIN_SCREENS.LIVE, liveEventId ? LIVE_SCREENS.EVENT : LIVE_SCREENS.LIST),
    },
    params: { pop: true, liveEventId },
  };
}

export function marginZeroTarget(initial = true): NavigationTarget {
  const mobile = tabPath(MAIN_SCREENS.SPORTS, PREMATCH_SCREENS.MARGIN_ZERO);
  return { pop: true, initial, path: { desktop: MARGIN_ZERO_PATHS.MARGIN_ZERO, mobile } };
}

/**
 * Missing pieces are dropped, not held open: an event without a name becomes
 * '/competition/s/c/l/<id>', one segment shorter.
 */
function eventPath(place: EventPlace): string {
  return joinPath(
    PATHS.SPORTS,
    place.sportNodeId,
    place.categoryNodeId,
    place.competitionNodeId,
    slugPiece(place.eventName),
    idPiece(place.eventId),
  );
}
