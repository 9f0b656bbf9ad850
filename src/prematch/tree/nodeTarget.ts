/*
 * Turns a node's type and path into a navigation target, without performing the navigation.
 * SportHierarchyRedirect calls the result on a press.
 */
import { DASHBOARD_ROUTES, MARGIN_ZERO_ROUTE, type NavigationTarget } from '@/app/routes';
import { type SportHierarchyNodeType, sportHierarchyServerPath } from '@/hierarchy';
import { decodeSportHierarchyPath } from '@/vocabulary';
import type { NodePlace } from './SportHierarchyProvider';

/** The screen that a press on a node opens; none for those that unfold in place. */
export function nodeTarget(
  type: SportHierarchyNodeType | undefined,
  { path, source, isFavourite }: Pick<NodePlace, 'path' | 'source' | 'isFavourite'>,
): NavigationTarget | undefined {
  const { sportNodeId, competitionNodeId } = decodeSportHierarchyPath(path);
  // A sport keeps the favourite flag, so a sport opened among the favourites shows its starred
  // part too. Categories and the top odds node end in the default, as does a type the store does
  // not know yet.
  switch (type) {
    case 'SPORT':
      return DASHBOARD_ROUTES.SPORTS.navigate({ sportNodeId, favourite: isFavourite });
    case 'COMPETITION':
    case 'ESPORT_COMPETITION':
      return source === 'virtual'
        ? DASHBOARD_ROUTES.VIRTUAL_SPORTS.navigate(sportNodeId, competitionNodeId)
        : competitionTarget(path);
    case 'MARGIN_ZERO':
      return MARGIN_ZERO_ROUTE.MARGIN_ZERO.navigate();
    default:
      return undefined;
  }
}

/**
 * The shown path is turned into the server's path before its ids are taken, since the two can
 * differ. The virtual and sport targets above use the ids of the shown path directly.
 */
export function competitionTarget(shownPath: string): NavigationTarget {
  const ids = decodeSportHierarchyPath(sportHierarchyServerPath(shownPath));
  return DASHBOARD_ROUTES.GAMES.navigate(
    ids.sportNodeId,
    ids.categoryNodeId,
    ids.competitionNodeId,
  );
}
