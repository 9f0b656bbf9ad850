/*
 * Route entries for the fantasy lists, their match-ups, and the sports events opened inside the
 * fantasy tab. A match-up entry is derived from its list entry, so it takes over the label and the
 * start of the address.
 */
import { eventSlug } from '../pathPieces';
import { FANTASY_PATHS } from '../paths';
import { DUPLICATED_MOBILE_SCREENS } from '../screenNames';
import type { RouteEntry } from '../types';
import { DASHBOARD_ROUTES } from './dashboardRoutes';
import { plainRoute } from './plainRoute';
import { createMobileStackEventRoutes } from './stackEventRoutes';

const CLASSICS = plainRoute(
  'fantasy_classics',
  'vm_core:core.navigation.fantasy.classics',
  FANTASY_PATHS.CLASSICS,
);
const DERBY = plainRoute(
  'fantasy_derby',
  'vm_core:core.navigation.fantasy.derby',
  FANTASY_PATHS.DERBY,
);
const PLAYERS = plainRoute(
  'fantasy_players',
  'vm_core:core.navigation.fantasy.players',
  FANTASY_PATHS.PLAYERS,
);

/**
 * The spread adds PREMATCH_EVENT and LIVE_EVENT. Only the prematch id is set here; the live one
 * keeps its default, 'fantasy-live-event'.
 */
export const FANTASY_ROUTES = {
  FANTASY: DASHBOARD_ROUTES.FANTASY,
  CLASSICS,
  DERBY,
  PLAYERS,
  CLASSICS_EVENT: eventRoute('fantasy_classics_event', CLASSICS),
  DERBY_EVENT: eventRoute('fantasy_derby_event', DERBY),
  PLAYERS_EVENT: eventRoute('fantasy_players_event', PLAYERS),
  ...createMobileStackEventRoutes({
    stack: 'fantasy',
    prematchRouteId: DUPLICATED_MOBILE_SCREENS.fantasy.PREMATCH,
  }),
} as const;

function eventRoute<Id extends string>(id: Id, { name, path }: RouteEntry) {
  // A name that slugs to nothing becomes "-", which keeps the id in the last segment: 'A - B' in
  // the derby gives '/fantasy/derby/a_b/<id>'.
  const navigate = (eventName: string, eventId: string) => ({
    path: `${path}/${eventSlug(eventName)}/${encodeURIComponent(eventId)}`,
  });
  return { id, name, path, navigate };
}
