/*
 * Makes event routes that keep the phone inside the tab it is in. The shared builders work out the
 * target first; then its mobile path is swapped for the tab's own copy of the screen, while the
 * desktop address is left alone.
 */
import { liveTarget, sportsTarget, type SportsPlace } from '../offerTargets';
import { tabPath, type Piece } from '../pathPieces';
import { PATHS } from '../paths';
import { DUPLICATED_MOBILE_SCREENS, type MobileStack } from '../screenNames';
import type { ScreenTarget } from '../types';

interface StackEventOptions {
  stack: MobileStack;
  prematchRouteId?: string;
  liveRouteId?: string;
}

/** Routes to the copies of the event screens that a tab keeps in its own stack. */
export function createMobileStackEventRoutes({
  stack,
  prematchRouteId = `${stack}-prematch-event`,
  liveRouteId = `${stack}-live-event`,
}: StackEventOptions) {
  const screens = DUPLICATED_MOBILE_SCREENS[stack];
  // `mobileStack` is spread last, so it wins over a parameter of the same name, and the shared
  // target's params object is not changed.
  const inStack = (screen: string, { path, params }: ScreenTarget): ScreenTarget => ({
    path: { desktop: path.desktop, mobile: tabPath(stack, screen) },
    params: { ...params, mobileStack: stack },
  });

  return {
    PREMATCH_EVENT: {
      id: prematchRouteId,
      name: 'vm_core:core.navigation.sports',
      path: PATHS.SPORTS,
      navigate: (place: SportsPlace) =>
        inStack(place.isOutright ? screens.PREMATCH_GAMES : screens.PREMATCH, sportsTarget(place)),
    },
    LIVE_EVENT: {
      id: liveRouteId,
      name: 'vm_core:core.navigation.live',
      path: PATHS.LIVE,
      // The live copy is used with or without an id, whatever screen `liveTarget` picked.
      navigate: (eventName?: Piece, liveEventId?: Piece) =>
        inStack(screens.LIVE, liveTarget(eventName, liveEventId)),
    },
  } as const;
}

/**
 * Without ids given, the entries are called 'popular-prematch-event' and 'popular-live-event'.
 */
export const POPULAR_ROUTES = createMobileStackEventRoutes({ stack: 'popular' });

export const MY_BETS_ROUTES = createMobileStackEventRoutes({ stack: 'my-bets' });
