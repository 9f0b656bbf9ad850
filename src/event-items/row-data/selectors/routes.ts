/*
 * Works out where a press on a row leads and returns the target without navigating. A popular
 * event decides first; otherwise `classicRoute` tries virtual, live and fantasy in turn and ends
 * at the sports screen. The order matters, since one event can be several of these at once. The
 * competition's list is derived from the competition path instead, and may have no target.
 */
import {
  DASHBOARD_ROUTES,
  FANTASY_ROUTES,
  type NavigationTarget,
  POPULAR_ROUTES,
  VIRTUAL_SPORTS_EVENT_ROUTES,
} from '@/app/routes';
import { ownValue } from '@/kit/data';
import { Event } from '@/offer/event';
import type { PopularEvent } from '@/offer/popular';
import { getLocalizedName } from '@/offer/records';
import { decodeSportHierarchyPath, FantasyCategories } from '@/vocabulary';
import type { EventDataState as Row } from '../rowData';
import { unifiedEventDataCompetitionPathSelector } from './event';

/**
 * `classicRoute` upper-cases the category before looking here, so "derby" and "DERBY" lead to the
 * same screen.
 */
const FANTASY_EVENT_ROUTES = {
  [FantasyCategories.CLASSICS]: FANTASY_ROUTES.CLASSICS_EVENT,
  [FantasyCategories.DERBY]: FANTASY_ROUTES.DERBY_EVENT,
  [FantasyCategories.PLAYERS]: FANTASY_ROUTES.PLAYERS_EVENT,
};

/** The event's own screen. */
export function unifiedEventDataEventItemRoutingSelector(row: Row): NavigationTarget {
  return row.popularEvent ? popularRoute(row.popularEvent, row.language) : classicRoute(row);
}

/** The list of the event's competition; a virtual one has none. */
export function unifiedEventDataLeagueRouteConfigSelector(row: Row): NavigationTarget | undefined {
  if (!row.popularEvent && row.event?.fixture?.isVirtual) return undefined;
  const { sportNodeId, categoryNodeId, competitionNodeId } = decodeSportHierarchyPath(
    unifiedEventDataCompetitionPathSelector(row) ?? '',
  );
  // A path such as "soccer/poland" lacks its third level, so there is no list to open.
  if (!sportNodeId || !categoryNodeId || !competitionNodeId) return undefined;
  return DASHBOARD_ROUTES.GAMES.navigate(sportNodeId, categoryNodeId, competitionNodeId);
}

/** Inside the home tab's own stack, so that going back returns to the home page. */
function popularRoute({ id: eventId, fixture }: PopularEvent, language: string): NavigationTarget {
  // Tested before live, so a live popular match-up still leads to the fantasy screen. `navigate`
  // is a ready target here, not a function to call.
  if (fixture.isFantasy) return FANTASY_ROUTES.FANTASY.navigate;
  const eventName = getLocalizedName(fixture.eventName, language);
  if (fixture.isLive) return POPULAR_ROUTES.LIVE_EVENT.navigate(eventName, eventId);
  const { sportNodeId, categoryNodeId, competitionNodeId } = fixture;
  const nodes = { sportNodeId, categoryNodeId, competitionNodeId };
  return POPULAR_ROUTES.PREMATCH_EVENT.navigate({ ...nodes, eventName, eventId });
}

/**
 * A row without an event gets an empty `Event`, so the code below can read its fields and still
 * return a target.
 */
function classicRoute({
  language,
  event = new Event(undefined, language),
  category = '',
}: Row): NavigationTarget {
  const { id: eventId, name: eventName, fixture } = event;
  // Also in play: going back must lead to the round.
  if (fixture?.isVirtual) {
    const target = VIRTUAL_SPORTS_EVENT_ROUTES.EVENT.navigate(
      fixture.sportNodeId ?? '',
      fixture.competitionNodeId ?? '',
      eventName,
      eventId,
    );
    // Replaces the params as a whole: `eventId` is the one that remains.
    return { ...target, params: { eventId } };
  }
  // Goes before the category, so a fantasy match-up in play opens the live screen.
  if (event.isLive) return DASHBOARD_ROUTES.LIVE.navigate(eventName, eventId);

  // A category outside the table falls through to the sports screen below.
  const fantasyRoute = ownValue(FANTASY_EVENT_ROUTES, category.toUpperCase());
  if (fantasyRoute) return fantasyRoute.navigate(eventName, eventId);

  const nodes = decodeSportHierarchyPath(event.competitionPath ?? '');
  return DASHBOARD_ROUTES.SPORTS.navigate({ ...nodes, eventName, eventId });
}
