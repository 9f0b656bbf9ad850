/*
 * Groups live events by competition into the sections of the list, in one pass, and sorts them at
 * the end. Names, icons and orders are looked up by path in the hierarchy details. Without these
 * the sections are still made, in the order in which their first events come.
 */
import { type SportHierarchyDetails, writeCompetition } from '@/hierarchy';
import type { EventState } from '@/offer/live-list';
import { ATP_LEGENDS_GROUP_NAME, type EventID, registerParentPath } from '@/vocabulary';

/** The events of one competition. Title, icon and orders are those of the first of them. */
export interface LiveListSection {
  key: string;
  competitionId: string;
  competitionIcon?: string;
  /** A translation key or a finished text. */
  competitionGroupName: string;
  categoryOrder: number;
  competitionOrder: number;
  data: EventID[];
}

interface GroupNames {
  categoryName?: string;
  roundName?: string | null;
  competitionName?: string;
}

/**
 * Used where an order is missing or 0. Being finite, two of them subtract to 0, and the comparison
 * moves on to its next step.
 */
const LAST = Number.MAX_SAFE_INTEGER;

export function sectionsOf(
  events: ReadonlyMap<EventID, EventState>,
  details: SportHierarchyDetails | undefined,
): LiveListSection[] {
  const sections = new Map<string, LiveListSection>();
  for (const [eventId, { event: { competitionId, path, roundName } = {} }] of events) {
    // A state without its event part yields undefined for both and is left out as well.
    if (!competitionId || !path) continue;
    const section = sections.get(competitionId);
    if (section) {
      section.data.push(eventId);
      continue;
    }
    const competition = details?.get(path);
    // For 's/pl/cup' the competition is found at that path and its category at 's/pl'.
    const category = details?.get(registerParentPath(path));
    sections.set(competitionId, {
      key: competitionId,
      competitionId,
      competitionIcon: competition?.icon,
      competitionGroupName: groupTitleOf(competitionId, {
        categoryName: category?.name,
        roundName,
        competitionName: competition?.name,
      }),
      categoryOrder: category?.order || LAST,
      competitionOrder: competition?.order || LAST,
      data: [eventId],
    });
  }
  // A difference of 0 between categories lets the competitions decide. The sort is stable, so full
  // ties keep the order of insertion.
  return [...sections.values()].sort(
    (a, b) => a.categoryOrder - b.categoryOrder || a.competitionOrder - b.competitionOrder,
  );
}

/** "Poland | Round 3 - Cup", or a translation key. */
export function groupTitleOf(competitionId: string, names: GroupNames): string {
  // Tested before any name is used, since events with this id can have different paths, whose
  // names would not fit them all.
  if (competitionId === ATP_LEGENDS_GROUP_NAME) return 'sb_live:virtualTennisAtp';
  const { categoryName = '', roundName, competitionName } = names;
  const round = roundName ? ` | ${roundName}` : '';
  return writeCompetition(`${categoryName}${round}`, competitionName);
}
