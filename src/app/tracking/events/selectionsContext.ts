/*
 * Sums up the selections of a bet as one sport, one league and one mode. Names come from the
 * details that connectTracking has supplied; an id without a named detail is sent as it is.
 */
import { connections, type HierarchyDetail } from './connections';

export interface TrackedSelection {
  sportId?: string | null;
  competitionId?: string | null;
  live?: boolean | null;
}

export interface SelectionsContext {
  sport?: string;
  league?: string;
  bet_mode?: 'live' | 'prematch' | 'mixed';
}

const MULTI = 'multi';

export function getSelectionsTrackingContext(
  selections: readonly TrackedSelection[],
): SelectionsContext {
  // Details of categories and competitions can carry a sportId too, so the sport's condition
  // demands that they have neither of the other ids. Otherwise a league's name could be sent as
  // the sport.
  return {
    sport: nameOfOnly(
      selections.map(({ sportId }) => sportId),
      (detail, id) => detail.sportId === id && !detail.categoryId && !detail.competitionId,
    ),
    league: nameOfOnly(
      selections.map(({ competitionId }) => competitionId),
      (detail, id) => detail.competitionId === id,
    ),
    bet_mode: betMode(selections),
  };
}

function nameOfOnly(
  ids: (string | null | undefined)[],
  describes: (detail: HierarchyDetail, id: string) => boolean,
): string | undefined {
  // Empty ids are ignored and equal ones merge: "1", null, "1" leaves one id, while "1", "2" gives
  // "multi".
  const [id, second] = new Set(ids.filter(Boolean));
  if (!id) return undefined;
  if (second) return MULTI;
  const details = [...(connections.getHierarchyDetails?.()?.values() ?? [])];
  return details.find((detail) => detail.name && describes(detail, id))?.name ?? id;
}

function betMode(selections: readonly TrackedSelection[]): SelectionsContext['bet_mode'] {
  // This must come first, because every() is true for an empty list and would report "live".
  if (selections.length === 0) return undefined;
  if (selections.every(({ live }) => live)) return 'live';
  return selections.some(({ live }) => live) ? 'mixed' : 'prematch';
}
