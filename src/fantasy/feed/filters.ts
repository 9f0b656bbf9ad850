import type { IdMap } from '@/kit/id-map';
import { filterByFilterTime, isEventClosed } from '@/offer/event';
import type { Fixture } from '@/offer/records';
import type { EventID, FilterTimeId } from '@/vocabulary';
import type { FantasyItem } from './schemas';

export interface FantasyFilters {
  timeFilter: FilterTimeId;
  selectedCompetitionId: string | null;
  /** As it was typed. */
  searchText: string | null;
}

/**
 * The ids to list, in order. A closed event has no card. Where nothing is left out it is the same
 * list at every price.
 */
export function fantasyApplyFilters(
  items: IdMap<FantasyItem>,
  { timeFilter, selectedCompetitionId, searchText }: FantasyFilters,
  now: Date,
): readonly EventID[] {
  const needle = searchText?.toLowerCase().trim();
  const listed = items.values().filter(({ event }) => {
    const { fixture } = event;
    return (
      !isEventClosed(event) &&
      filterByFilterTime(new Date(fixture.startTime ?? NaN), timeFilter, now) &&
      (!selectedCompetitionId || fixture.path?.competitionId === selectedCompetitionId) &&
      (!needle || matchesTextSearch(fixture, needle))
    );
  });
  return listed.length === items.size ? items.keys() : listed.map(({ event }) => event.id);
}

/** Only the event's name is searched, but in every language. */
function matchesTextSearch({ eventName }: Fixture, needle: string) {
  const names = [eventName?.name, ...Object.values(eventName?.localizedName ?? {})];
  return names.some((name) => name?.toLowerCase().includes(needle));
}
