import { compareCompetitions, type FixturePath, getRoundName } from '@/offer/records';
import { liveEventItemsSelector, type OfferState } from '@/offer/store';
import { ATP_LEGENDS_GROUP_NAME, type EventID, SPORT_IDS } from '@/vocabulary';

export interface LiveEventSection {
  /** A competition's id, or the name of the legends' group. */
  key: string;
  competitionPath?: string;
  roundName?: string;
  /** Empty while the group is folded. */
  data: EventID[];
}

/** The favourites that are in play, by competition. A new list at each call: compare it deeply. */
export function liveEventFavouritesSectionsSelector(
  state: OfferState,
  favouriteIds: readonly EventID[],
  collapsedIds: readonly string[],
): LiveEventSection[] {
  // The first event of a group gives it its title and its place.
  const groups = new Map<string, { path: FixturePath; ids: EventID[] }>();
  for (const { id, event } of liveEventItemsSelector(state)) {
    const path = event.fixture?.path;
    if (!path?.competitionId || !favouriteIds.includes(id)) continue;
    const key = isLegendsMatch(path) ? ATP_LEGENDS_GROUP_NAME : path.competitionId;
    const group = groups.get(key);
    if (group) group.ids.push(id);
    else groups.set(key, { path, ids: [id] });
  }
  return [...groups]
    .sort(([, a], [, b]) => compareCompetitions(a.path, b.path))
    .map(([key, { path, ids }]) => ({
      key,
      competitionPath: path.competitionPath ?? undefined,
      roundName: getRoundName(path),
      data: collapsedIds.includes(key) ? [] : ids,
    }));
}

const isLegendsMatch = ({ sportId, competitionPath }: FixturePath) =>
  sportId === SPORT_IDS.VIRTUAL_TENNIS && competitionPath?.includes(ATP_LEGENDS_GROUP_NAME);
